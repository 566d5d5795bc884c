import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { api } from '@/core/api';
import { expectData, serviceClock } from '@/core/http';
import { PaymentStatus } from '@/core/model/enums';
import type { Id } from '@/core/model/Id';
import type { PurchasedPackage } from '@/core/model/paymentRecords';
import { Newest } from '@/core/Newest';
import { MQTTTopic, useMQTT } from '@/realtime';

/** By then the service has counted a payment. */
export const COUNTED_AFTER_MS = 5000;

/** By then the time to pay is over for the service, too. */
const MARGIN_MS = 1000;
/** A longer timer would run out at once. */
const LONGEST_TIMER_MS = 2 ** 31 - 1 - MARGIN_MS;

/**
 * One purchase, as the service knows it by now: asked for at each return to the page, when something has changed for
 * the learner, and when the time to pay is over: nobody should transfer money after that. Right after a payment it is
 * asked for once more. An answer that doesn't come leaves what was known.
 */
export function usePurchase(id: Id, isJustPaid = false) {
  const events = useMQTT();
  const [answer, setAnswer] = useState<PurchasedPackage>();
  const [problem, setProblem] = useState<unknown>();
  const [newest] = useState(() => new Newest());
  const ask = useCallback(async () => {
    const counts = newest.ask();
    const purchase = expectData(await api.payment.getPurchasedPackagesDetail(id));
    if (counts()) setAnswer(purchase);
    return purchase;
  }, [id, newest]);
  const refresh = useCallback(() => {
    setProblem(undefined);
    void ask().catch(setProblem);
  }, [ask]);

  useFocusEffect(
    useCallback(() => {
      refresh();
      return events.on(MQTTTopic.uiBlockChanged, refresh);
    }, [events, refresh]),
  );

  useEffect(() => {
    if (!isJustPaid) return;
    const timer = setTimeout(refresh, COUNTED_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isJustPaid, refresh]);

  const isWaiting = answer?.status === PaymentStatus.WAITING_PAYMENT;
  const deadline = isWaiting ? answer.expired_at : undefined;
  useEffect(() => {
    const left = (deadline ?? 0) * 1000 - serviceClock.now();
    if (left < 0 || left > LONGEST_TIMER_MS) return;
    const timer = setTimeout(refresh, left + MARGIN_MS);
    return () => clearTimeout(timer);
  }, [deadline, refresh]);

  return {
    // A link names a purchase by text.
    purchase: String(answer?.id) === String(id) ? answer : undefined,
    /** Why the last answer didn't come: for a page that has nothing else to show. */
    problem,
    ask,
    refresh,
  };
}
