import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { api } from '@/core/api';
import { expectData } from '@/core/http';
import type { Id } from '@/core/model/Id';
import type { PurchasedPackage } from '@/core/model/paymentRecords';
import { Newest } from '@/core/Newest';
import { network } from '@/platform/network';
import { MQTTTopic, useMQTT } from '@/realtime';

/**
 * One purchase, as the service knows it by now: asked for at each return to the page, when something has changed for the
 * learner, and with a new connection. An answer that doesn't come leaves what was known.
 */
export function usePurchase(id: Id) {
  const [answer, setAnswer] = useState<PurchasedPackage>();
  const [hasFailed, setFailed] = useState(false);
  const [newest] = useState(() => new Newest());
  const ask = useCallback(async () => {
    const counts = newest.ask();
    const purchase = expectData(await api.payment.getPurchasedPackagesDetail(id));
    if (counts()) setAnswer(purchase);
    return purchase;
  }, [id, newest]);
  const refresh = useCallback(() => {
    setFailed(false);
    ask().catch(() => setFailed(true));
  }, [ask]);

  useFocusEffect(refresh);
  const events = useMQTT();
  useEffect(() => events.on(MQTTTopic.uiBlockChanged, refresh), [events, refresh]);
  // What has changed meanwhile was told to nobody.
  useEffect(() => network.onReturn(refresh), [refresh]);

  // A link names a purchase by text.
  const purchase = String(answer?.id) === String(id) ? answer : undefined;
  /** `hasFailed`: nothing is known of it, and nobody is asking. */
  return { purchase, hasFailed: hasFailed && !purchase, ask, refresh };
}
