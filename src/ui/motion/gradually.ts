import type { ViewStyle } from 'react-native';

import { prefersStillness } from './prefersStillness';

/** Lets a `MovingView` change its look as CSS says it: "width 300ms". For who prefers stillness it changes at once. */
export const gradually = (transition: string, isWanted = true) =>
  ({ transition: isWanted && !prefersStillness() ? transition : 'none' }) as ViewStyle & { transition: string };
