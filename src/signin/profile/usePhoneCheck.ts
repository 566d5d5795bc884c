import { useRef } from 'react';

import { api } from '@/core/api';
import { session } from '@/core/session/session';
import { store } from '@/core/store/store';
import { UserActions } from '@/core/store/userSlice';
import { write } from '@/core/write';
import { TrackingEvents, TrackingService } from '@/shell/tracking';

import { internationalNumber, withoutZero } from '../code/internationalNumber';
import { useCodeCheck } from '../code/useCodeCheck';
import { endPhoneCheck } from '../endPhoneCheck';
import { reload } from './saveProfile';

const verify = write(api.auth.verifyPhone, 'repeat');

async function prove(proof: { request_id: string; code: string }): Promise<void> {
  const { number } = session;
  const { data } = await verify(proof);
  if (number !== session.number) return;
  if (data?.token) session.renew(data.token);
  void TrackingService.marketing(TrackingEvents.User_done_verify_OTP);
  try {
    await endPhoneCheck(proof.request_id, true);
  } catch (error) {
    store.dispatch(UserActions.logout());
    throw error;
  }
}

/** Gives a signed-in learner's account a phone number. */
export function usePhoneCheck(onDone?: (phone: string) => void) {
  /** The number is the learner's, but the record could not be had yet: the next press needs no new code. */
  const proved = useRef<string>(undefined);

  const check = useCodeCheck({
    again: ({ requestId }) => api.auth.retryVerifyPhone({ request_id: requestId }),
    async confirm(proof, { phone }) {
      const { number } = session;
      if (proved.current !== proof.request_id) await prove(proof);
      if (number !== session.number) return;
      proved.current = proof.request_id;
      await reload();
      onDone?.(phone);
    },
  });
  const ask = (phoneCode: string, phone: string) =>
    void check.ask(internationalNumber(phoneCode, phone), () =>
      api.auth.requestVerifyPhone({ phone: withoutZero(phone), phone_code: phoneCode }),
    );
  return { check, ask };
}
