import { useEffect, useState } from 'react';

import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';

interface Refund {
  /** Cancellations that still give the session back. */
  count: number;
  should_refund: boolean;
}

/** What a cancellation would cost now: undefined until the service has told, null when it can't be known. */
export function useRefund(): Refund | null | undefined {
  const [refund, setRefund] = useState<Refund | null>();
  useEffect(() => {
    void api.topicRegistration
      .cancelRefundCount()
      .then(expectSuccess)
      .then(({ data }) => data ?? null)
      .catch(() => null)
      .then(setRefund);
  }, []);
  return refund;
}
