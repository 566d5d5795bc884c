/** Keys and a screen reader go on from there, though it can't be pressed itself. */
export function focusOn(view: HTMLElement): void {
  view.tabIndex = -1;
  view.style.outline = 'none';
  view.focus({ preventScroll: true });
}
