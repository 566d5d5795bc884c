import { useLayoutEffect } from 'react';

import { State } from '@/core/State';

/** From where to where something reaches, in points from the top of the screen. */
export interface Strip {
  top: number;
  bottom: number;
}

/** What the bar of a page or a sheet takes: its title and the way out. */
export const BAR = 64;

/** Of all open sheets and drawers: news leave them free. */
export const titles = new State<readonly Strip[]>([]);

/** As long as it is shown, others keep clear of this strip. */
export function useStrip(strips: State<readonly Strip[]>, isShown: boolean, top: number, height: number): void {
  useLayoutEffect(() => {
    if (!isShown) return;
    const strip = { top, bottom: top + height };
    strips.set([...strips.get(), strip]);
    return () => strips.set(strips.get().filter((other) => other !== strip));
  }, [strips, isShown, top, height]);
}
