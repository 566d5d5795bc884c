import type { ScrollViewProps } from 'react-native';

type ScrollHandler = NonNullable<ScrollViewProps['onScroll']>;

/** Properties for a list or scroll view: the handler is called when its content has come to rest. */
export const useScrollEnd = (onEnd: ScrollHandler, onScroll?: ScrollHandler): ScrollViewProps => ({
  onScroll,
  scrollEventThrottle: 16,
  onMomentumScrollEnd: onEnd,
});
