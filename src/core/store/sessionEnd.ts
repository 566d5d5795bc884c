import { isAnyOf } from '@reduxjs/toolkit';

import { logoutAction, UserActions } from './userSlice';

const leavesAuthorized = (action: unknown): action is ReturnType<typeof UserActions.updateAuth> =>
  UserActions.updateAuth.match(action) && action.payload !== 'authorized';

/** Every way in which a learner's session ends. */
export const isSessionEnd = isAnyOf(
  UserActions.logout,
  logoutAction.fulfilled,
  logoutAction.rejected,
  leavesAuthorized,
);
