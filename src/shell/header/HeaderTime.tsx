import { memo, useEffect, useState } from 'react';

import { I18Text } from '@/ui/text/I18Text';

import { elapsed } from './elapsed';

/** How long a room has been open. `startAt` is in seconds since the epoch. */
export const HeaderTime = memo(function HeaderTime({ color, startAt }: { color?: string; startAt?: number }) {
  const [text, setText] = useState('00:00');

  useEffect(() => {
    if (!startAt) return;
    const timer = setInterval(() => setText(elapsed(Date.now() - startAt * 1000)), 1000);
    return () => clearInterval(timer);
  }, [startAt]);

  return <I18Text text={text} weight="medium" color={color} />;
});
