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

/** What moves by itself, in the words of CSS: phones understand them, too. */
export interface Movement {
  /** Its looks on the way: "from" and "to", or "50%". */
  animationName: Record<string, { transform?: string; opacity?: number }>;
  animationDuration: `${number}ms`;
  animationTimingFunction: 'linear' | 'ease-out' | 'ease-in-out';
  animationIterationCount?: 'infinite';
  animationDirection?: 'alternate';
  /** With "backwards" it waits where it begins. */
  animationFillMode?: 'backwards';
}

export const MOVES_FOR_MS = 300;
