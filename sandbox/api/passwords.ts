/*
 * Lets learners replace a forgotten password or give a first one to an account that has none. Both
 * ways start with a request that accounts keeps, go on with a code and end by writing to the
 * learner. For a forgotten password the new one comes last, after the code; for a first password
 * it comes at the start and waits on the request. The id of the request ties the steps together
 * and also serves as the reset token.
 */
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { Call } from '../http/call.ts';
import { Refusal } from '../http/refusal.ts';
import { said } from '../http/reply.ts';
import type { Routes } from '../http/routes.ts';
import { endedRequest, validPassword } from '../world/accounts.ts';
import type { Confirmation } from '../world/accounts.ts';

/** The app asks the learner for the code, or first has the vendor's service send one. */
export const waiting = ({ id, sentBy }: Confirmation) => ({
  next_action: sentBy === 'firebase' ? 'verify_phone_firebase' : 'verify_phone_otp',
  request_id: id,
});
export const retry = (call: Call) => waiting(call.world.accounts.askAgain(call.text('request_id')));
export const unknownAccount = () =>
  new Refusal('There is no account with these details.', ERROR_CODE.AUTH_ACCOUNT_NOT_FOUND);

function forgotPassword(call: Call) {
  const learner = call.world.accounts.bySignIn(call.text('email_phone'));
  if (!learner) throw unknownAccount();
  const phone = { national: learner.phone?.national ?? '', code: learner.phone?.code ?? '' };
  // The request remembers the learner, because the later steps bring only its id and not the
  // sign-in name.
  return waiting(call.world.accounts.ask({ purpose: 'forgot', phone, learnerId: learner.record.id }));
}

function resetPassword(call: Call) {
  const { accounts, sessions } = call.world;
  const request = accounts.pending(call.text('reset_token'), 'forgot');
  const learner = accounts.learners.get(request.learnerId ?? 0);
  // Knowing the id of a request is not enough: it must also be marked as done before a password is
  // taken.
  if (!request.done || !learner)
    throw new Refusal('Please confirm the code first.', ERROR_CODE.AUTH_REQUEST_OTP_INVALID);
  const password = validPassword(call.typed('password'));
  // One code changes one password. The same request again only wants the answer that it did not get.
  if (request.password !== undefined && request.password !== password) throw endedRequest();
  // Only the first time are the sessions revoked. A repeated request would otherwise sign out a
  // learner who has logged in with the new password meanwhile.
  if (request.password === undefined) {
    request.password = password;
    learner.password = password;
    sessions.revoke(learner.record.id);
  }
  return said('Your password has been changed. Please log in.');
}

function socialOf(call: Call) {
  const learner = call.world.accounts.bySignIn(call.text('email_phone'), call.note('phone_code'));
  // An account without a social sign-in gets the same refusal as one that does not exist.
  if (!learner?.social) throw unknownAccount();
  return {
    type: learner.social.type,
    email_phone: learner.record.phone ?? learner.record.email,
    phone_code: learner.phone?.code ?? call.note('phone_code'),
    id: learner.record.id,
  };
}

function requestCreatePassword(call: Call) {
  const learner = call.world.accounts.bySignIn(call.text('email_phone'), call.note('phone_code'));
  // No phone, a user id that does not fit and a password that is already set all get the same
  // refusal. An account with a password therefore cannot be given another one this way.
  if (!learner?.phone || learner.record.id !== call.whole('user_id') || learner.password !== undefined)
    throw unknownAccount();
  const phone = { national: learner.phone.national, code: learner.phone.code ?? '' };
  const password = validPassword(call.typed('password'));
  return waiting(
    call.world.accounts.ask({ purpose: 'create-password', phone, password, learnerId: learner.record.id }),
  );
}

function createPassword(call: Call) {
  const { accounts } = call.world;
  // This step brings only the id and the code; the password has been on the request since the
  // first step, where it was checked.
  const request = accounts.confirm(call.text('request_id'), call.text('code', 5000), 'create-password');
  const learner = accounts.learners.get(request.learnerId ?? 0);
  if (!learner) throw unknownAccount();
  // Sent again, it finds the password there.
  learner.password ??= request.password;
  return {};
}

export const passwordRoutes: Routes = {
  'POST /v1.1/auth/forgot-password': forgotPassword,
  'POST /v1.1/auth/reset-password': resetPassword,
  'POST /v1.2/auth/verify-forgot-password-otp': (call) => ({
    reset_token: call.world.accounts.confirm(call.text('request_id'), call.text('code', 5000), 'forgot').id,
  }),
  'POST /v1.2/auth/social-with-phone': socialOf,
  'POST /v1.2/auth/request-create-password': requestCreatePassword,
  'POST /v1.2/auth/verify-create-password-otp': createPassword,
  'POST /v1.2/auth/retry-verify-create-password': retry,
};
