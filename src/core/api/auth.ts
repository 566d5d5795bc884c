import { device } from '@/platform/device';
import { getDeviceID, loadString, StorageKey } from '@/platform/storage';

import { v1, v2 } from '../http';
import { type Filled, maybe, must } from '../model/blank';
import type { AuthSocialType } from '../model/enums';
import { Tokens, UserRecord } from '../model/records';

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

const SignedIn = { token: maybe(Tokens), user: maybe(UserRecord) };

/** How the one-time code reaches the learner, and the request that it answers. */
export const Verification = {
  next_action: '' as 'verify_phone_firebase' | 'verify_phone_otp',
  request_id: must(''),
};
export type Verification = Filled<typeof Verification>;

const SocialAccount = { type: 0 as AuthSocialType, email_phone: '', phone_code: '', id: must(0) };

/** Sent with every sign-in, so that the service knows the device that it gave tokens to. */
const deviceFields = () => ({ device_model: device.modelName, device_id: getDeviceID() });

export const auth = {
  /** The ways into an account only ask for tokens: whoever got no answer asks again. */
  login: (fields: PhoneCredentials) => v2.inquire('/auth/login', { ...fields, ...deviceFields() }, SignedIn),
  loginSocial: (fields: { type: AuthSocialType; token: string }) =>
    v2.inquire('/auth/login-social', { ...fields, ...deviceFields() }, SignedIn),
  signup: (fields: PhoneCredentials) =>
    v2.post('/auth/signup', { ...fields, device_model: device.modelName }, Verification),
  signupGlobal: (fields: Credentials) => v2.post('/auth/signup-global', { ...fields, ...deviceFields() }, SignedIn),
  logout: () =>
    v2.post('/auth/logout', {
      device_id: getDeviceID(),
      refresh_token: loadString(StorageKey.REFRESH_TOKEN),
    }),
  verifySignup: (fields: Code) => v2.post('/auth/verify-signup', { ...fields, ...deviceFields() }, SignedIn),
  needVerifyPhone: () => v2.get('/auth/need-verify-phone', {}, false),
  requestVerifyPhone: (fields: { phone: string; phone_code: string }) =>
    v2.post('/auth/request-verify-phone', fields, Verification),
  verifyPhone: (fields: Code) => v2.post('/auth/verify-phone', fields, SignedIn),
  retryVerifyPhone: (fields: { request_id: string }) => v2.post('/auth/retry-verify-phone', fields, Verification),
  retrySignup: (fields: { request_id: string }) => v2.post('/auth/retry-signup', fields, Verification),
  verifyForgotPass: (fields: Code) => v2.post('/auth/verify-forgot-password-otp', fields, { reset_token: must('') }),
  forgotPassword: (email_phone: string) => v1.post('/auth/forgot-password', { email_phone }, Verification),
  resetPassword: (fields: { reset_token: string; password: string }) => v1.post('/auth/reset-password', fields),
  verifyAuth: ({ isSocial = false, requestId }: { isSocial?: boolean; requestId: string }) =>
    v2.post(
      '/auth/verify-auth',
      { request_id: requestId, verification_type: isSocial ? 1 : 2, product: 'adult', ...deviceFields() },
      SignedIn,
    ),
  authSocialWithPhone: (fields: { email_phone: string; phone_code: string }) =>
    v2.inquire('/auth/social-with-phone', fields, SocialAccount),
  authRequestCreatePassword: (fields: PhoneCredentials & { user_id: number }) =>
    v2.post('/auth/request-create-password', fields, Verification),
  authVerifyCreatePasswordOTP: (fields: Code) => v2.post('/auth/verify-create-password-otp', fields),
  retryVerifyCreatePassword: (fields: { request_id: string }) =>
    v2.post('/auth/retry-verify-create-password', fields, Verification),
};
