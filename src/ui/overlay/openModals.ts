import { State } from '@/core/State';

import type { Layer } from './layers';

/** The layers of the modal views that are open. On a phone a screen reader must not wander below the highest. */
export const openModals = new State<readonly Layer[]>([]);

/** Returns the way back. */
export function openModal(layer: Layer): () => void {
  openModals.set([...openModals.get(), layer]);
  return () => {
    const others = [...openModals.get()];
    others.splice(others.indexOf(layer), 1);
    openModals.set(others);
  };
}
