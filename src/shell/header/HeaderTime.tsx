import { memo } from 'react';

import { useServiceTime } from '@/shell/timer/timer1s';
import { I18Text } from '@/ui/text/I18Text';

import { elapsed } from './elapsed';

/** How long a room has been open. `startAt` is in seconds since the epoch. */
export const HeaderTime = memo(function HeaderTime({ color, startAt }: { color?: string; startAt?: number }) {
  const now = useServiceTime(Boolean(startAt));
  return <I18Text text={elapsed(startAt ? now - startAt * 1000 : 0)} weight="medium" color={color} />;
});
