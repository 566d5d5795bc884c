import { focusOn } from '../overlay/focusOn';

/** Called before rows change; returns what hands the focus on, from a row that went with it to its neighbour. */
export function passFocusOn(list: HTMLElement | undefined): () => void {
  const focused = document.activeElement;
  const rows = focused && list?.contains(focused) ? [...(list.firstElementChild?.children ?? [])] : [];
  const row = rows.find((child) => child.contains(focused));
  const neighbour = row?.nextElementSibling ?? row?.previousElementSibling;
  return () => {
    const isLost = row?.isConnected === false && document.activeElement === document.body;
    if (isLost && neighbour instanceof HTMLElement) focusOn(neighbour);
  };
}
