import { useLayoutEffect, useRef, useState } from 'react';
import type { HostInstance } from 'react-native';

import { useScreenSize } from '../layout/useScreenSize';
import type { Strip } from '../overlay/titles';
import { clearOf } from './clearOf';

interface Wanted {
  position?: 'top' | 'bottom';
  /** From that edge. */
  edge: number;
}

/** Where news stand, clear of all strips. They move only when something comes that they would cover, and never back. */
export function usePlace(news: object | undefined, { position = 'top', edge }: Wanted, strips: readonly Strip[]) {
  const screen = useScreenSize();
  const view = useRef<HostInstance>(null);
  const [measured, setMeasured] = useState({ news, height: 0 });
  const measure = () => setMeasured({ news, height: view.current?.getBoundingClientRect().height ?? 0 });
  // Before they are seen.
  // eslint-disable-next-line react-hooks/exhaustive-deps
  useLayoutEffect(measure, [news]);

  const stood = useRef({ news, edge, place: edge });
  // A phone that is turned has its status bar elsewhere.
  if (stood.current.news !== news || stood.current.edge !== edge) stood.current = { news, edge, place: edge };
  const height = measured.news === news ? measured.height : 0;
  const fromEdge =
    position === 'top'
      ? strips
      : strips.map(({ top, bottom }) => ({ top: screen.height - bottom, bottom: screen.height - top }));
  const place = clearOf(fromEdge, stood.current.place, height);
  stood.current.place = place;
  return { place, height, view, measure };
}
