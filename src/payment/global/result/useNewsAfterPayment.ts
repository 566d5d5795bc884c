import { useEffect } from 'react';

import { session } from '@/core/session/session';
import { store } from '@/core/store/store';
import { fetchUserMeAction } from '@/core/store/userSlice';

/** By then the service has counted a payment. */
const COUNTED = 5000;

/** Who has just paid becomes another kind of learner, with other tabs: also whoever has left the page by then. */
export function useNewsAfterPayment(hasJustPaid: boolean, refresh: () => void): void {
  useEffect(() => {
    if (!hasJustPaid) return;
    const { number } = session;
    setTimeout(() => {
      if (session.number !== number) return;
      void store.dispatch(fetchUserMeAction());
      refresh();
    }, COUNTED);
  }, [hasJustPaid, refresh]);
}
