import { useRef } from 'react';

import { api } from '@/core/api';
import { accepted } from '@/core/http';
import type { Tokens } from '@/core/model/records';
import { $notifier } from '@/core/notices';
import { useTask } from '@/core/useTask';
import { write } from '@/core/write';
import { TrackingEvents, TrackingService } from '@/shell/tracking';

import { internationalNumber, withoutZero } from '../code/internationalNumber';
import { useCodeCheck } from '../code/useCodeCheck';
import { endPhoneCheck } from '../endPhoneCheck';
import { refusalText } from '../refusalText';
import { startSession } from '../startSession';
import { emailProblem } from './rules';
import type { NewAccount } from './SignUpForm';

const REFUSAL_SHOWS_FOR_MS = 5000;
const PROBLEM_SHOWS_FOR_MS = 2000;

const signUp = write(({ name, password }: NewAccount) => api.auth.signupGlobal({ email_phone: name, password }), {
  // An earlier press may have made the account already: then its password leads in.
  async find({ name, phoneCode, password }) {
    const own = accepted(await api.auth.login({ email_phone: name, password, phone_code: phoneCode }));
    return own?.token && own;
  },
});

const verify = write(api.auth.verifySignup, 'repeat');

async function signUpByEmail(account: NewAccount): Promise<void> {
  const problem = emailProblem(account.name);
  if (problem) return $notifier.error(problem, '', PROBLEM_SHOWS_FOR_MS);
  await startSession(async () => {
    const reply = await signUp(account);
    if (!reply.data?.token) $notifier.error(refusalText(reply), '', REFUSAL_SHOWS_FOR_MS);
    return reply.data?.token;
  });
}

/** Makes an account: with an address at once, with a phone number once a code has proved it. */
export function useSignUp() {
  /** The account is there, but its owner could not be signed in yet: the next press needs no new check. */
  const made = useRef<{ requestId: string; tokens: Tokens }>(undefined);

  const check = useCodeCheck({
    again: ({ requestId }) => api.auth.retrySignup({ request_id: requestId }),
    confirm(proof, { handle }) {
      const requestId = proof.request_id;
      const makeAccount = async () => {
        if (made.current?.requestId === requestId) return made.current.tokens;
        const reply = await verify(proof);
        const tokens = reply.data?.token;
        if (!tokens) throw new Error(refusalText(reply));
        made.current = { requestId, tokens };
        if (handle) void TrackingService.marketing(TrackingEvents.User_done_verify_OTP);
        return tokens;
      };
      return startSession(makeAccount, () => endPhoneCheck(requestId));
    },
  });
  const byEmail = useTask(signUpByEmail);

  const byPhone = ({ name, phoneCode, password }: NewAccount) =>
    void check.ask(internationalNumber(phoneCode, name), () =>
      api.auth.signup({ email_phone: withoutZero(name), password, phone_code: phoneCode }),
    );

  return { check, byPhone, byEmail: (account: NewAccount) => void byEmail.run(account), isMailing: byEmail.isBusy };
}
