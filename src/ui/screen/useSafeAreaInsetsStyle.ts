import { useSafeAreaInsets } from 'react-native-safe-area-context';

export type Edge = 'top' | 'bottom' | 'left' | 'right' | 'start' | 'end';

const EDGES = {
  top: ['top', 'Top'],
  bottom: ['bottom', 'Bottom'],
  left: ['left', 'Start'],
  right: ['right', 'End'],
  start: ['left', 'Start'],
  end: ['right', 'End'],
} as const;

/** ["top", "left"] gives {paddingTop, paddingStart} of the device's insets. */
export function useSafeAreaInsetsStyle(edges: readonly Edge[] = [], property: 'padding' | 'margin' = 'padding') {
  const insets = useSafeAreaInsets();
  return Object.fromEntries(edges.map((edge) => [property + EDGES[edge][1], insets[EDGES[edge][0]]]));
}
