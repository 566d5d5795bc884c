import { focusOn } from './focusOn';

/**
 * Returns the way back to a control or, once another one has taken its place or it is out of use, to the row that it
 * stands in: to its first button, else to the row itself. Where the row has gone, too, the dialog or page begins anew.
 */
export function wayBackTo(control: Element | null): () => void {
  const row = control?.closest<HTMLElement>('[role="group"]');
  const whole = control?.closest<HTMLElement>('[role$="dialog"], [role="main"]');
  return () => {
    const button = row?.querySelector('[data-touch]:not([aria-disabled="true"])');
    for (const place of [control, button]) {
      if (!(place instanceof HTMLElement) || place.matches(':disabled')) continue;
      place.focus({ preventScroll: true });
      if (document.activeElement === place) return;
    }
    const rest = row?.isConnected ? row : whole;
    if (rest) focusOn(rest);
  };
}
