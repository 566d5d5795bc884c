import type { KeyboardEvent } from 'react';

import type { TouchProps } from './types';

/** A browser presses only links that have an address; for all others Enter has to be told. */
export const pressedByEnter = ({ onPress }: TouchProps): object => ({
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key === 'Enter' && !event.repeat) onPress?.(event as never);
  },
});
