import { createContext } from 'react';

import { State } from '@/core/State';

import { type Layer, LAYERS } from './layers';

export interface OpenModal {
  layer: Layer;
}

/** On phones: the one that something stands in. What stands in a page has none. */
export const StandsIn = createContext<OpenModal | undefined>(undefined);

/** The modal views that are open, in the order in which they were opened. */
export const openModals = new State<readonly OpenModal[]>([]);

/** Returns the way back. */
export function openModal(modal: OpenModal): () => void {
  openModals.set([...openModals.get(), modal]);
  return () => openModals.set(openModals.get().filter((other) => other !== modal));
}

const heightOf = ({ layer }: OpenModal): number => LAYERS.indexOf(layer);

/** The one above all others: of two in one layer the later one. */
export const topmost = (modals: readonly OpenModal[]): OpenModal | undefined =>
  modals.reduce<OpenModal | undefined>(
    (top, modal) => (top && heightOf(top) > heightOf(modal) ? top : modal),
    undefined,
  );
