import type { TouchProps } from '@/ui/touch/types';

import type { Microphone } from './Microphone';

/** How far a finger may stray from the button, in points. */
const STRAY = 24;

/** A phone tells of every end of a press, also when a call or a sheet takes the finger over. */
export const holdHandlers = ({ press, letGo }: Microphone): Partial<TouchProps> => ({
  onPressIn: press,
  onPressOut: letGo,
  pressRetentionOffset: { top: STRAY, right: STRAY, bottom: STRAY, left: STRAY },
});
