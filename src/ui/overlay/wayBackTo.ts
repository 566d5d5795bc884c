/** Returns the way back to a control or, once another one has taken its place, to the row that it stood in. */
export function wayBackTo(control: Element | null): () => void {
  const row = control?.closest('[role="group"]');
  return () => {
    for (const place of [control, row?.querySelector('[data-touch]:not([aria-disabled="true"])')]) {
      if (place instanceof HTMLElement) place.focus({ preventScroll: true });
      if (document.activeElement !== document.body) return;
    }
  };
}
