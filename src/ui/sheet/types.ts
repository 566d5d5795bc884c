import type { ReactNode, Ref } from 'react';

export interface BottomSheetRef {
  present: () => void;
  dismiss: () => void;
  /** Closes an open sheet, opens a closed one. */
  toggle: () => void;
}

/** Where a finger takes hold of a sheet. */
export type PulledBy = 'content' | 'handle' | 'nothing';

export interface BottomSheetProps {
  ref?: Ref<BottomSheetRef>;
  /**
   * A share of the area's height, or several, lowest first, between which the learner pulls: its content always has the
   * highest one, and what must be seen at once stands at the top. Without it the sheet is as high as its content, which
   * scrolls when there is too much of it.
   */
  height?: number | readonly number[];
  /** Which of several heights it opens at. */
  opensAt?: number;
  /** Takes the whole height while the keyboard is open. Any sheet stands above the keyboard. */
  fillsAboveKeyboard?: boolean;
  /** Lies in the view that it is written in, over what stands there, and not over the whole screen. */
  isInPlace?: boolean;
  /** On tablets it floats, clear of the edges. One that is as high as its content does so unless told otherwise. */
  isDetached?: boolean;
  /** How dark it gets beneath. At 0 everything there stays in use. */
  dim?: number;
  pulledBy?: PulledBy;
  hasHandle?: boolean;
  label?: string;
  /** While another page covers it, what was typed and scrolled in it stays as it was. */
  keepsContent?: boolean;
  /** Called once when it has gone, however it was closed. */
  onDismiss?: () => void;
  children: ReactNode;
}

/** The part that moves; a phone and a browser move it differently. */
export interface MovingSheetProps extends Pick<BottomSheetProps, 'label' | 'children'> {
  isShown: boolean;
  /** In points, lowest first. Without them it is as high as its content. */
  heights?: readonly number[];
  opensAt: number;
  /** The most that it takes then. */
  room: number;
  /** What the keyboard covers: it stands above that. */
  lift: number;
  /** Between the sheet and the lower edge. */
  gap: number;
  pulledBy: PulledBy;
  hasHandle: boolean;
  isModal: boolean;
  /** The learner has pulled it down. */
  onClose: () => void;
  /** It has left the screen. */
  onGone: () => void;
}
