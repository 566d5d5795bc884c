import type { ReactNode, Ref } from 'react';
import type { ViewProps } from 'react-native';

import type { AnimationName } from './lottieRegistry';

export type ClipName = 'gettingstarted' | 'video_gv' | 'video_hv';

export type AnimationHandle = {
  /** Plays from the start, or from one frame to another. */
  play: (startFrame?: number, endFrame?: number) => void;
  /** Back to the first frame, at rest. */
  reset: () => void;
};

export type LottieAnimationViewProps = Omit<ViewProps, 'children'> & {
  type: AnimationName;
  autoPlay?: boolean;
  loop?: boolean;
  /** 1 is normal, 0.5 half as fast. */
  speed?: number;
  resizeMode?: 'contain' | 'cover';
  /** Draws the layers or fills of these names in another colour. */
  colorFilters?: { keypath: string; color: string }[];
  /** Stands in for the animation until it has come, which it never does without a network. */
  placeholder?: ReactNode;
  /** Called when a play that does not loop has come to its end. */
  onAnimationFinish?: () => void;
  ref?: Ref<AnimationHandle>;
};
