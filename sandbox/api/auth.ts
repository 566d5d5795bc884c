import { TutorialFlow } from '../../src/core/model/enums.ts';
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { Call } from '../http/call.ts';
import { invalid, Refusal } from '../http/refusal.ts';
import { Reply } from '../http/reply.ts';
import type { Routes } from '../http/routes.ts';
import { validPassword, validPhone } from '../world/accounts.ts';
import { COUNTRIES } from '../world/countries.ts';
import type { Learner } from '../world/learner.ts';
import { newLearner } from '../world/newLearner.ts';
import type { World } from '../world/world.ts';
import { retry, unknownAccount, waiting } from './passwords.ts';
import { isAbroad } from './region.ts';

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]{2,}$/;

const signedIn = (world: World, learner: Learner) => ({
  token: world.sessions.start(learner.record.id),
  user: learner.record,
});
const taken = () => new Refusal('This account already exists. Please log in.', ERROR_CODE.AUTH_ACCOUNT_EXISTS);

const firstFlow = (call: Call) =>
  isAbroad(call) ? TutorialFlow.GETTING_STARTED_GLOBAL : TutorialFlow.GETTING_STARTED_VN;

function join(world: World, learner: Learner): Learner {
  world.accounts.learners.set(learner.record.id, learner);
  return learner;
}

function logIn(call: Call) {
  const { world } = call;
  const learner = world.accounts.bySignIn(call.text('email_phone'), call.note('phone_code'));
  const password = call.typed('password');
  if (learner && learner.password === undefined) {
    return new Reply(
      {},
      {
        error_code: ERROR_CODE.AUTH_REQUEST_SOCIAL_WITH_SAME_PHONE,
        message: 'This phone number belongs to an account without a password.',
      },
    );
  }
  if (!learner || learner.password !== password) {
    throw new Refusal(
      'The phone number, e-mail address or password is not right.',
      ERROR_CODE.AUTH_REQUEST_PASSWORD_INVALID,
    );
  }
  return signedIn(world, learner);
}

function logInSocial(call: Call) {
  const { world } = call;
  const type = call.whole('type');
  if (![2, 3, 4].includes(type)) throw invalid('This way to sign in is not known.');
  const identity = call.text('token', 10_000);
  const known = [...world.accounts.learners.values()].find(
    ({ social }) => social?.type === type && social.identity === identity,
  );
  if (known) return signedIn(world, known);
  const signIn = { password: undefined, phone: undefined, social: { type, identity } };
  return signedIn(world, join(world, newLearner(world.accounts.nextId(), firstFlow(call), null, signIn)));
}

function signUpByPhone(call: Call) {
  const phone = validPhone(call.text('email_phone'), call.text('phone_code'));
  const password = validPassword(call.typed('password'));
  if (call.world.accounts.byPhone(phone.national, phone.code)) throw taken();
  return waiting(call.world.accounts.ask({ purpose: 'signup', phone, password }));
}

function signUpByEmail(call: Call) {
  const { accounts } = call.world;
  const email = call.text('email_phone').toLowerCase();
  if (!EMAIL.test(email)) throw invalid('This e-mail address is not valid.');
  const password = validPassword(call.typed('password'));
  if (accounts.byEmail(email)) throw taken();
  const flow = TutorialFlow.GETTING_STARTED_GLOBAL;
  const learner = newLearner(accounts.nextId(), flow, null, { password, phone: undefined }, { email });
  return signedIn(call.world, join(call.world, learner));
}

function confirmSignUp(call: Call) {
  const { accounts } = call.world;
  const request = accounts.pending(call.text('request_id'), 'signup');
  const { phone, password } = accounts.confirm(request.id, call.text('code', 5000), 'signup');
  // The account stands already when only the answer was lost.
  if (request.learnerId !== undefined) return { token: call.world.sessions.start(request.learnerId) };
  if (accounts.byPhone(phone.national, phone.code)) throw taken();
  const country = COUNTRIES.find((item) => item.phone === phone.code)?.code ?? null;
  const known = { phone: `0${phone.national}` };
  const learner = newLearner(accounts.nextId(), firstFlow(call), country, { password, phone }, known);
  request.learnerId = join(call.world, learner).record.id;
  return { token: call.world.sessions.start(request.learnerId) };
}

/** The sign-up and the phone check have signed the learner in already; this only closes the request. */
function verifyAuth(call: Call) {
  const request = call.world.accounts.pending(call.text('request_id'));
  if (!request.done) throw new Refusal('Please confirm the code first.', ERROR_CODE.AUTH_REQUEST_OTP_INVALID);
  call.world.accounts.finish(request.id);
  return {};
}

function refreshTokens(call: Call) {
  const tokens = call.world.sessions.refresh(call.note('refresh_token'));
  if (!tokens) throw new Refusal('Your session has ended. Please log in again.', ERROR_CODE.REQUEST_UNAUTHORIZED, 401);
  return tokens;
}

function logOut(call: Call) {
  const { sessions, pushes } = call.world;
  const token = call.note('refresh_token');
  const learnerId = sessions.learnerOfRefresh(token);
  if (learnerId !== undefined) pushes.leave(learnerId, call.note('device_id'));
  sessions.end(token);
  return {};
}

export const authRoutes: Routes = {
  'POST /v1.2/auth/login': logIn,
  'POST /v1.2/auth/login-social': logInSocial,
  'POST /v1.2/auth/signup': signUpByPhone,
  'POST /v1.2/auth/signup-global': signUpByEmail,
  'POST /v1.2/auth/verify-signup': confirmSignUp,
  'POST /v1.2/auth/retry-signup': retry,
  'POST /v1.2/auth/verify-auth': verifyAuth,
  'POST /v1.2/auth/refresh-token': refreshTokens,
  'POST /v1.2/auth/logout': logOut,
};

export const phoneRoutes: Routes = {
  'GET /v1.2/auth/need-verify-phone': ({ me }) => me.phone === undefined,
  'POST /v1.2/auth/request-verify-phone': (call) => {
    const phone = validPhone(call.text('phone'), call.text('phone_code'));
    if (call.world.accounts.byPhone(phone.national, phone.code)) throw taken();
    return waiting(call.world.accounts.ask({ purpose: 'phone', phone, learnerId: call.me.record.id }));
  },
  'POST /v1.2/auth/retry-verify-phone': retry,
  'POST /v1.2/auth/verify-phone': (call) => {
    const { accounts, sessions } = call.world;
    const { phone, learnerId } = accounts.confirm(call.text('request_id'), call.text('code', 5000), 'phone');
    if (learnerId !== call.me.record.id) throw unknownAccount();
    if ((accounts.byPhone(phone.national, phone.code) ?? call.me) !== call.me) throw taken();
    call.me.phone = phone;
    call.me.record.phone = `0${phone.national}`;
    return { token: sessions.start(learnerId) };
  },
};
