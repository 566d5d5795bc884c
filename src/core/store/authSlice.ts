import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { AuthSocialType } from '../model/enums';

/** What the steps to a social account's first password share. It is never saved, so no password reaches the disk. */
export interface AuthState {
  phoneNumber?: string;
  phoneCode?: string;
  type?: AuthSocialType;
  userId?: number;
  password?: string;
  requestId?: string;
  /** Only where the identity service has sent the code. */
  verificationId?: string;
}

type Account = Pick<AuthState, 'phoneNumber' | 'phoneCode' | 'type' | 'userId'>;
type Code = Pick<AuthState, 'requestId' | 'verificationId'>;

export const authSlice = createSlice({
  name: 'AUTH',
  initialState: {} as AuthState,
  reducers: {
    clearAuthUpdatePassword: () => ({}),
    /** What was meant for another account goes. */
    updateAccount: (_, { payload }: PayloadAction<Account>): AuthState => payload,
    updatePassword(state, { payload }: PayloadAction<string>) {
      state.password = payload;
    },
    updateCode: (state, { payload }: PayloadAction<Code>) => ({ ...state, ...payload }),
  },
});

export const ActionAuth = authSlice.actions;
