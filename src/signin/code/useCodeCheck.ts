import { useEffect, useEffectEvent, useState } from 'react';

import type { Verification } from '@/core/api/auth';
import type { Sent } from '@/core/http';
import { $notifier } from '@/core/notices';
import { useTask } from '@/core/useTask';
import { write } from '@/core/write';
import { phoneCodes } from '@/platform/phoneCodes';

import { proofOf, type SentCode, sentCode } from './sentCode';

const BANNER_SHOWS_FOR_MS = 5000;

const tellLonger = (error: unknown) => $notifier.errorMessage(error, BANNER_SHOWS_FOR_MS);

export interface CheckedPhone extends SentCode {
  /** In international form. */
  phone: string;
}

interface CodeCheckOptions {
  /** The code that another page has asked for. */
  begun?: CheckedPhone;
  /** Asks for another code. */
  again: (sent: CheckedPhone) => Promise<Sent<Verification | undefined>>;
  /** Hands the service what proves the number, and does what follows from it. */
  confirm: (proof: { request_id: string; code: string }, sent: CheckedPhone) => Promise<unknown>;
  /** Says why no code could be sent. */
  tell?: (error: unknown) => void;
  /** The countdown doesn't wait until the next code is on its way. */
  countsAtOnce?: boolean;
}

/**
 * A phone number that is proved by a one-time code: first it is typed, then, while there is `sent`, the code. Why one of
 * them was refused is not to be read over the other.
 */
export function useCodeCheck({ begun, again, confirm, tell, countsAtOnce = false }: CodeCheckOptions) {
  const [sent, setSent] = useState(begun);
  const [resends, setResends] = useState(0);
  const count = () => setResends((before) => before + 1);

  const asking = useTask(async (phone: string, ask: () => Promise<Sent<Verification | undefined>>) => {
    $notifier.hide();
    setSent({ phone, ...(await sentCode(await write(ask, 'tell')(), phone)) });
  }, tell);

  const resending = useTask(async (last: CheckedPhone) => {
    $notifier.hide();
    if (countsAtOnce) count();
    const next = { phone: last.phone, ...(await sentCode(await write(again, 'tell')(last), last.phone)) };
    // The learner may have gone back to the number.
    setSent((current) => (current === last ? next : current));
    if (!countsAtOnce) count();
  }, tell ?? tellLonger);

  const confirming = useTask(async (last: CheckedPhone, code: string) => {
    $notifier.hide();
    await confirm(await proofOf(last, code), last);
  }, tellLonger);

  const goOn = useEffectEvent((last: CheckedPhone) => void confirming.run(last, ''));
  useEffect(() => {
    // Nobody is asked for a code that doesn't come.
    if (sent?.handle && phoneCodes.isProved(sent.handle)) goOn(sent);
  }, [sent]);

  return {
    sent,
    resends,
    isAsking: asking.isBusy,
    isConfirming: confirming.isBusy,
    ask: asking.run,
    back: () => {
      $notifier.hide();
      setSent(undefined);
    },
    resend: () => void (sent && resending.run(sent)),
    confirm: (code: string) => void (sent && confirming.run(sent, code)),
  };
}
