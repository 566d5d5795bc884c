import type { ReactNode } from 'react';

import { session } from '@/core/session/session';
import { State } from '@/core/State';

type ModalPosition = 'top' | 'center' | 'bottom';

export interface ModalRequest {
  ui: ReactNode;
  position?: ModalPosition;
  disableDim: boolean;
}

export const shownModal = new State<ModalRequest | undefined>(undefined);

const appModal = {
  /** Takes the place of an open one. Without the dim only the content offers a way out. */
  show: (ui: ReactNode, dim = false, position?: ModalPosition): void =>
    shownModal.set({ ui, position, disableDim: !dim }),
  hide: (): void => shownModal.set(undefined),
};

// What it tells is the learner's whose session it was.
session.onEnd(appModal.hide);

/** One modal above the whole app, for any caller. */
export const useModal = () => appModal;
