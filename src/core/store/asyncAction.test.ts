import { expect, test } from 'vitest';

import { SessionOver } from '../http/ApiError';
import { asyncAction, hasFailed } from './asyncAction';

test('a failure is told, but not that the session is over: somebody else may read it', () => {
  const action = asyncAction('save', async () => undefined);
  const isTold = (error: Error) => hasFailed(action)(action.rejected(error, ''));
  expect(isTold(new Error('Not now.'))).toBe(true);
  expect(isTold(new SessionOver())).toBe(false);
});
