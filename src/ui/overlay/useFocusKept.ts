import { useLayoutEffect } from 'react';

import { wayBackTo } from './wayBackTo';

/**
 * For what draws other controls when something happens: if the one with the focus goes, or has done its part, keys and
 * screen readers go on beside it, in the nearest view with the role "group". Phones do so by themselves.
 */
export function useFocusKept(): void {
  const page = globalThis.document;
  const focused = page?.activeElement;
  const goOn = focused && wayBackTo(focused);
  useLayoutEffect(() => {
    // A browser takes the focus from what is out of use only at its next drawing.
    if (!focused || ![focused, page.body].includes(page.activeElement ?? page.body)) return;
    if (!focused.isConnected || focused.matches(':disabled:not([aria-busy="true"])')) goOn?.();
  });
}
