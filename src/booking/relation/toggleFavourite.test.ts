import { beforeEach, expect, test, vi } from 'vitest';

import { EFavoriteStatus } from '@/core/model/enums';
import { RelationActions } from '@/core/store/relationSlice';
import { store } from '@/core/store/store';
import { UserActions } from '@/core/store/userSlice';
import { FakeService } from '@/core/testing/FakeService';
import { later } from '@/core/testing/later';

import { block } from './relationship';
import { toggleFavourite } from './toggleFavourite';

const MARIA = 501;
const { NONE, FAVORITE, BLOCK } = EFavoriteStatus;

const status = () => store.getState().relation.mods.entities[MARIA]?.favorite_status;
let service: FakeService;

beforeEach(() => {
  store.dispatch(UserActions.logout());
  service = new FakeService();
});

test.each<{ before: EFavoriteStatus; isNews?: true; refused: number[]; presses?: number; after: EFavoriteStatus }>([
  { before: NONE, refused: [], after: FAVORITE },
  { before: FAVORITE, refused: [], after: NONE },
  { before: BLOCK, refused: [0], after: BLOCK },
  { before: BLOCK, isNews: true, refused: [0], after: BLOCK },
  { before: NONE, refused: [0, 1], after: NONE },
  { before: NONE, refused: [1], after: FAVORITE },
  { before: NONE, refused: [0], presses: 3, after: FAVORITE },
])('a heart ends as the service has it: %j', async ({ before, isNews, refused, presses, after }) => {
  if (!isNews) store.dispatch(RelationActions.updateModStatus({ id: MARIA, status: before }));
  let held = before;
  let answered = 0;
  service.answer = ({ line }) => {
    if (line.endsWith('/list-status')) return { error_code: 0, data: [{ moderator_id: MARIA, status: held }] };
    if (refused.includes(answered++)) return { error_code: 500, data: null };
    held = line.endsWith('/favorite') ? FAVORITE : NONE;
    return { error_code: 0, data: null };
  };
  const count = presses ?? (refused.length || 1);
  for (let press = 0; press < count; press++) {
    const isFavourite = toggleFavourite(MARIA);
    expect(status()).toBe(isFavourite ? FAVORITE : NONE);
  }
  await vi.waitFor(() => expect(answered).toBe(count));
  await new Promise((done) => setTimeout(done, 10));
  expect(status()).toBe(after);
});

test('what a learner has pressed before signing out concerns nobody else', async () => {
  const answer = later<{ error_code: number; data: null }>();
  service.answer = () => answer.promise;
  const blocked = block(MARIA);
  toggleFavourite(MARIA);
  toggleFavourite(MARIA);
  await vi.waitFor(() => expect(service.requests).toHaveLength(2));
  store.dispatch(UserActions.logout());
  answer.give({ error_code: 0, data: null });
  await blocked;
  await new Promise((done) => setTimeout(done));
  expect(service.requests).toHaveLength(2);
  expect(status()).toBeUndefined();
});
