import type { ReactNode } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';

export interface MotionProps extends Omit<ViewProps, 'style'> {
  isShown: boolean;
  /**
   * The side that it comes from and leaves to; "fade" and "zoom" stay in place. "top" and "bottom" are beyond its own
   * edges, "left", "right" and "below" near by.
   */
  from?: 'top' | 'bottom' | 'left' | 'right' | 'below' | 'fade' | 'zoom';
  /** Milliseconds. */
  duration?: number;
  delay?: number;
  style?: StyleProp<ViewStyle>;
  /** Called when the way out has ended. */
  onGone?: () => void;
  children?: ReactNode;
}

export interface SweepProps {
  delay?: number;
  children: ReactNode;
}

export interface FlipProps {
  /** Its back is up. */
  isTurned: boolean;
  style?: StyleProp<ViewStyle>;
  /** The side that is up. */
  children: ReactNode;
}

export interface SpinProps {
  /** Milliseconds of one turn. */
  duration: number;
  children: ReactNode;
}

export interface PulseProps {
  /** Across, at its largest. */
  size: number;
  color: string;
}

export const MOVES_FOR_MS = 300;
