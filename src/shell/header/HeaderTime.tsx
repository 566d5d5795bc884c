import { memo, useEffect, useState } from 'react';

import { useTimer1s } from '@/shell/timer/timer1s';
import { I18Text } from '@/ui/text/I18Text';

import { elapsed } from './elapsed';

const since = (startAt?: number) => elapsed(startAt ? Date.now() - startAt * 1000 : 0);

/** How long a room has been open. `startAt` is in seconds since the epoch. */
export const HeaderTime = memo(function HeaderTime({ color, startAt }: { color?: string; startAt?: number }) {
  const [text, setText] = useState(() => since(startAt));
  const timer = useTimer1s();

  useEffect(() => {
    if (!startAt) return;
    return timer.on(() => setText(since(startAt)));
  }, [startAt, timer]);

  return <I18Text text={text} weight="medium" color={color} />;
});
