import { expect, test, vi } from 'vitest';

import { EFavoriteStatus } from '@/core/model/enums';
import { store } from '@/core/store/store';
import { FakeService } from '@/core/testing/FakeService';

import { block } from './relationship';

const MARIA = 501;

test('when only the answer gets lost the app still shows what has been done', async () => {
  const service = new FakeService();
  service.answer = ({ line }) =>
    line.endsWith('/list-status')
      ? { error_code: 0, data: [{ moderator_id: MARIA, status: EFavoriteStatus.BLOCK }] }
      : new Error('No answer');
  await expect(block(MARIA)).rejects.toThrow();
  await vi.waitFor(() =>
    expect(store.getState().relation.mods.entities[MARIA]?.favorite_status).toBe(EFavoriteStatus.BLOCK),
  );
});
