import type { ReactNode } from 'react';

export interface DrawerProps {
  isShown: boolean;
  /** The edge that it comes from. It may change at any time: what the drawer holds stays as it is. */
  side: 'end' | 'bottom';
  label: string;
  /** The learner wants it closed. */
  onClose: () => void;
  children: ReactNode;
}

/** The part that moves; a phone and a browser move it differently. */
export interface MovingDrawerProps extends DrawerProps {
  /** In points; from below it is as wide as its area. */
  width: number;
  height: number;
  /** What the keyboard covers: from below it stands above that. */
  lift: number;
}
