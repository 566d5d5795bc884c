import { expect, test, vi } from 'vitest';

import { phoneCodes } from '@/platform/phoneCodes';

import { proofOf } from './sentCode';

test('the identity service is shown a right code once, and a corrected one anew', async () => {
  const sent = { requestId: 'r', handle: 'h' };
  const confirm = vi.spyOn(phoneCodes, 'confirm').mockImplementation(async (_, code) => {
    if (code !== '123456' || confirm.mock.calls.filter(([, used]) => used === code).length > 1) throw new Error('No.');
    return 'token';
  });
  await expect(proofOf(sent, '654321')).rejects.toThrow('No.');
  await proofOf(sent, '123456');
  expect(await proofOf(sent, '123456')).toEqual({ request_id: 'r', code: 'token' });
});
