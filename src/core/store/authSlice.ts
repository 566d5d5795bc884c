import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { $t } from '@/i18n';

import { api } from '../api';
import { isSuccess } from '../http';
import type { AuthSocialType } from '../model/enums';
import { $notifier } from '../notices';
import { asyncAction, hasFailed } from './asyncAction';
import { effects } from './middleware';

/** What the steps of creating a password for a social account share. It is never saved, so no password reaches the disk. */
export interface AuthState {
  phoneNumber?: string;
  phoneCode?: string;
  password?: string;
  type?: AuthSocialType;
  userId?: number;
  requestId?: string;
  verificationId?: string;
  loadingConfirmPhone?: boolean;
}

const BANNER_TIME = 2000;

export const checkSocialWithPhoneAction = asyncAction('auth/check-social-with-phone', api.auth.authSocialWithPhone);
export const requestCreatePasswordAction = asyncAction(
  'auth/request-create-password',
  api.auth.authRequestCreatePassword,
);
export const verifyCreatePasswordOTPAction = asyncAction(
  'auth/verify-create-password-otp',
  api.auth.authVerifyCreatePasswordOTP,
);
export const retryVerifyCreatePasswordAction = asyncAction(
  'auth/retry-verify-create-password',
  api.auth.retryVerifyCreatePassword,
);

export const authSlice = createSlice({
  name: 'AUTH',
  initialState: {} as AuthState,
  reducers: {
    clearAuthUpdatePassword: () => ({}),
    updatePhoneNumber(state, { payload }: PayloadAction<{ phoneNumber: string; phoneCode: string }>) {
      Object.assign(state, payload);
    },
    updatePassword(state, { payload }: PayloadAction<string>) {
      state.password = payload;
    },
    setVerificationId(state, { payload }: PayloadAction<string>) {
      state.verificationId = payload;
      state.loadingConfirmPhone = false;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(checkSocialWithPhoneAction.pending, ({ phoneNumber }) => ({ phoneNumber }))
      .addCase(checkSocialWithPhoneAction.fulfilled, (state, { payload: { data } }) => {
        if (!data) return;
        state.type = data.type;
        state.phoneNumber = data.email_phone;
        state.phoneCode = data.phone_code;
        state.userId = data.id;
      })
      .addCase(requestCreatePasswordAction.pending, (state) => {
        state.verificationId = undefined;
        state.loadingConfirmPhone = true;
      })
      .addCase(requestCreatePasswordAction.fulfilled, (state, { payload }) => {
        state.requestId = payload.data?.request_id;
        state.loadingConfirmPhone = false;
      })
      .addCase(requestCreatePasswordAction.rejected, (state) => {
        state.loadingConfirmPhone = false;
      })
      .addCase(verifyCreatePasswordOTPAction.fulfilled, (state, { payload }) => {
        if (!isSuccess(payload)) return state;
        const { phoneNumber, phoneCode, password } = state;
        return { phoneNumber, phoneCode, password };
      })
      .addCase(retryVerifyCreatePasswordAction.pending, (state) => {
        state.verificationId = undefined;
      })
      .addCase(retryVerifyCreatePasswordAction.fulfilled, (state, { payload }) => {
        // After a refused resend the first code still counts.
        state.requestId = payload.data?.request_id ?? state.requestId;
      }),
});

export const ActionAuth = authSlice.actions;

effects.startListening({
  matcher: hasFailed(
    checkSocialWithPhoneAction,
    requestCreatePasswordAction,
    verifyCreatePasswordOTPAction,
    retryVerifyCreatePasswordAction,
  ),
  effect: ({ error }) => {
    if (error.message) $notifier.error(error.message, '', BANNER_TIME);
  },
});

/** The way back to the login is the navigation's business: see `app/backToLogin`. */
effects.startListening({
  actionCreator: verifyCreatePasswordOTPAction.fulfilled,
  effect: ({ payload }) => {
    if (isSuccess(payload)) $notifier.success($t('auth.updatePasswordSuccess'), '', BANNER_TIME);
  },
});
