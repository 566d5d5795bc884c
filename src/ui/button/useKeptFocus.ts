import { useId, useLayoutEffect } from 'react';

import { holdFocus } from '../overlay/focusHolder';
import { wayBackTo } from '../overlay/wayBackTo';

/**
 * A browser takes the focus from a button that is disabled while it works. Once that is over it is back there, and a
 * key can press again; if the button has done its part, the focus goes on in its row, a view with the role "group".
 * Returns the button's id.
 */
export function useKeptFocus(isDisabled: boolean, isLoading: boolean): string {
  const id = useId();
  const page = globalThis.document;
  const hasFocus = page?.activeElement?.id === id;
  useLayoutEffect(() => {
    if (!isDisabled || !hasFocus) return;
    const button = page.getElementById(id);
    const goBack = wayBackTo(button);
    const letGo = holdFocus(button);
    // It may be about to give way to another one.
    return () =>
      queueMicrotask(() => {
        letGo();
        const { activeElement } = page;
        // After a quick answer the browser hasn't taken it yet.
        if (activeElement === page.body || activeElement?.id === id) goBack();
      });
    // Only who had it when the button was disabled gets it back.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isDisabled, isLoading]);
  return id;
}
