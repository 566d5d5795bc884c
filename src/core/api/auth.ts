import { loadString, StorageKey } from '@/platform/storage';

import { v1, v2 } from '../http';
import type { AuthSocialType } from '../model/enums';
import type { Tokens, UserRecord } from '../model/records';
import { deviceFields } from './deviceFields';

interface Credentials {
  email_phone: string;
  password: string;
}

interface PhoneCredentials extends Credentials {
  phone_code: string;
}

interface Code {
  request_id: string;
  /** What the learner typed, or the identity token of the phone verification. */
  code: string;
}

export interface SignedIn {
  token?: Tokens;
  user?: UserRecord;
}

/** How the one-time code reaches the learner, and the request that it answers. */
export interface Verification {
  next_action: 'verify_phone_firebase' | 'verify_phone_otp';
  request_id: string;
}

interface SocialAccount {
  type: AuthSocialType;
  email_phone: string;
  phone_code: string;
  id: number;
}

export const auth = {
  login: (fields: PhoneCredentials) => v2.post<SignedIn>('/auth/login', { ...fields, ...deviceFields() }),
  loginSocial: (fields: { type: AuthSocialType; token: string }) =>
    v2.post<SignedIn>('/auth/login-social', { ...fields, ...deviceFields() }),
  signup: (fields: PhoneCredentials) =>
    v2.post<Verification>('/auth/signup', { ...fields, device_model: deviceFields().device_model }),
  signupGlobal: (fields: Credentials) => v2.post<SignedIn>('/auth/signup-global', { ...fields, ...deviceFields() }),
  logout: () =>
    v2.post('/auth/logout', {
      device_id: deviceFields().device_id,
      refresh_token: loadString(StorageKey.REFRESH_TOKEN),
    }),
  verifySignup: (fields: Code) => v2.post<SignedIn>('/auth/verify-signup', { ...fields, ...deviceFields() }),
  needVerifyPhone: () => v2.get<boolean>('/auth/need-verify-phone'),
  requestVerifyPhone: (fields: { phone: string; phone_code: string }) =>
    v2.post<Verification>('/auth/request-verify-phone', fields),
  verifyPhone: (fields: Code) => v2.post<SignedIn>('/auth/verify-phone', fields),
  retryVerifyPhone: (fields: { request_id: string }) => v2.post<Verification>('/auth/retry-verify-phone', fields),
  retrySignup: (fields: { request_id: string }) => v2.post<Verification>('/auth/retry-signup', fields),
  verifyForgotPass: (fields: Code) => v2.post<{ reset_token: string }>('/auth/verify-forgot-password-otp', fields),
  forgotPassword: (email_phone: string) => v1.post<Verification>('/auth/forgot-password', { email_phone }),
  resetPassword: (fields: { reset_token: string; password: string }) => v1.post('/auth/reset-password', fields),
  verifyAuth: ({ isSocial = false, requestId }: { isSocial?: boolean; requestId: string }) =>
    v2.post<SignedIn>('/auth/verify-auth', {
      request_id: requestId,
      verification_type: isSocial ? 1 : 2,
      product: 'adult',
      ...deviceFields(),
    }),
  authSocialWithPhone: (fields: { email_phone: string; phone_code: string }) =>
    v2.post<SocialAccount>('/auth/social-with-phone', fields),
  authRequestCreatePassword: (fields: PhoneCredentials & { user_id: number }) =>
    v2.post<Verification>('/auth/request-create-password', fields),
  authVerifyCreatePasswordOTP: (fields: Code) => v2.post('/auth/verify-create-password-otp', fields),
  retryVerifyCreatePassword: (fields: { request_id: string }) =>
    v2.post<Verification>('/auth/retry-verify-create-password', fields),
};
