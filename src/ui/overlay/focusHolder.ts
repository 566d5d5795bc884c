let atWork: Element | null = null;

/** A browser takes the focus from a button that is disabled while it works. Returns what ends that. */
export function holdFocus(button: Element | null): () => void {
  atWork = button;
  return () => {
    if (atWork === button) atWork = null;
  };
}

/** What a dialog leads back to that opens now: its opener may still be at work. */
export function focusHolder(): Element | null {
  const { activeElement, body } = document;
  return activeElement === body && atWork ? atWork : activeElement;
}
