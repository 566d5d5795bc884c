import { useRef, useState } from 'react';

import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import type { Tokens } from '@/core/model/records';
import { $notifier } from '@/core/notices';
import { useTask } from '@/core/useTask';
import { TrackingEvents, TrackingService } from '@/shell/tracking';

import { internationalNumber, withoutZero } from '../code/internationalNumber';
import { useCodeCheck } from '../code/useCodeCheck';
import { endPhoneCheck } from '../endPhoneCheck';
import { refusalText } from '../refusalText';
import { startSession } from '../startSession';
import { mailSignUp } from './mailSignUp';
import { emailProblem } from './rules';
import type { NewAccount } from './SignUpForm';

const BUSY_TIME = 5000;
const PROBLEM_TIME = 2000;

/** Makes an account: with an address at once, with a phone number once a code has proved it. */
export function useSignUp() {
  /** The account is there, but its owner could not be signed in yet: the next press needs no new check. */
  const made = useRef<{ requestId: string; tokens: Tokens }>(undefined);

  const check = useCodeCheck({
    again: ({ requestId }) => api.auth.retrySignup({ request_id: requestId }),
    async confirm(proof, { handle }) {
      const requestId = proof.request_id;
      if (made.current?.requestId !== requestId) {
        const reply = expectSuccess(await api.auth.verifySignup(proof));
        const tokens = reply.data?.token;
        if (!tokens) throw new Error(refusalText(reply));
        made.current = { requestId, tokens };
        if (handle) void TrackingService.marketing(TrackingEvents.User_done_verify_OTP);
      }
      await startSession(made.current.tokens, () => endPhoneCheck(requestId));
    },
  });
  const [makeAccount] = useState(mailSignUp);
  const byEmail = useTask(async ({ name, password }: NewAccount) => {
    const problem = emailProblem(name);
    if (problem) return $notifier.error(problem, '', PROBLEM_TIME);
    const reply = await makeAccount({ email_phone: name, password });
    if (reply.data?.token) await startSession(reply.data.token);
    else $notifier.error(refusalText(reply), '', BUSY_TIME);
  });

  const byPhone = ({ name, phoneCode, password }: NewAccount) =>
    void check.ask(internationalNumber(phoneCode, name), () =>
      api.auth.signup({ email_phone: withoutZero(name), password, phone_code: phoneCode }),
    );

  return { check, byPhone, byEmail: (account: NewAccount) => void byEmail.run(account), isMailing: byEmail.isBusy };
}
