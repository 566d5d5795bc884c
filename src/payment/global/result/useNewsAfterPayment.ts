import { useEffect } from 'react';

import { session } from '@/core/session/session';
import { store } from '@/core/store/store';
import { fetchUserMeAction } from '@/core/store/userSlice';

import { COUNTED_AFTER_MS } from '../../purchases/usePurchase';

/** Who has just paid becomes another kind of learner, with other tabs: also whoever has left the page by then. */
export function useNewsAfterPayment(isJustPaid: boolean): void {
  useEffect(() => {
    if (!isJustPaid) return;
    const { number } = session;
    setTimeout(() => {
      if (session.number === number) void store.dispatch(fetchUserMeAction());
    }, COUNTED_AFTER_MS);
  }, [isJustPaid]);
}
