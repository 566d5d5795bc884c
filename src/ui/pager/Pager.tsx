import { Children, isValidElement, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { isRTL } from '@/i18n';

import { PRESS_AT_ONCE } from '../keyboard/contexts';
import { READ_FROM_LEFT, READ_FROM_RIGHT } from '../layout/reading';
import { outOfReach } from '../motion/outOfReach';
import { prefersStillness } from '../motion/prefersStillness';
import { useMouseDrag } from '../scroll/useMouseDrag';

export interface PagerProps {
  index: number;
  /** The learner has turned to another page. */
  onTurn: (index: number) => void;
  /** One element a page, each with a key. Pages may come and go. */
  children: ReactNode;
  /** Builds all pages at once. Otherwise each is built when it is first seen, and stays. */
  isEager?: boolean;
  canSwipe?: boolean;
  /** A mouse turns pages, too. Not for pages with texts to be marked. */
  hasMouse?: boolean;
  /** So many points of the pages before and after are seen beside the one in front. */
  edges?: number;
  style?: StyleProp<ViewStyle>;
}

const isBrowser = Platform.OS === 'web';

const AT_REST_AFTER_MS = 60;
/** A turn that the owner asked for takes no longer. */
const TURNS_WITHIN_MS = 600;

const isAt = (place: number, page: number): boolean => Math.abs(place - page) < 0.01;

/** Of all pages together. */
const widthOf = (count: number, beside: number): ViewStyle =>
  beside > 0
    ? ({ width: `calc(${count * 100}% - ${(count - 1) * beside}px)`, paddingHorizontal: beside / 2 } as object)
    : { width: `${count * 100}%` };

/** Pages side by side, turned by a swipe or by their owner. It fills the room that it is given. */
export function Pager({
  index,
  onTurn,
  children,
  isEager = false,
  canSwipe = true,
  hasMouse = true,
  edges = 0,
  style,
}: PagerProps) {
  const pages = Children.toArray(children).filter((page) => isValidElement(page));
  const scroller = useRef<ScrollViewInstance>(null);
  const [built, setBuilt] = useState<ReadonlySet<unknown>>(new Set());
  const latest = useRef({ index, onTurn });
  const turnedAt = useRef(0);
  /** The page that the owner has turned away from, until it moves. */
  const leaving = useRef(-1);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useMouseDrag(scroller, canSwipe && hasMouse);

  // Phones draw beyond a scroll view that is as narrow as its pages, browsers don't.
  const beside = isBrowser ? 2 * edges : 0;

  /** The scroll view counts from the left, also where the first page is the rightmost. */
  const turned = (place: number) => (isRTL ? pages.length - 1 - place : place);

  const current = pages[index]?.key;
  const build = (keys: unknown[]) => {
    if (!keys.every((key) => built.has(key))) setBuilt(new Set([...built, ...keys]));
  };
  build([current]);

  const go = (isAnimated: boolean) => {
    const { width = 0 } = scroller.current?.getNativeScrollRef()?.getBoundingClientRect() ?? {};
    scroller.current?.scrollTo({ x: turned(latest.current.index) * (width - beside), animated: isAnimated });
  };
  useLayoutEffect(() => {
    const last = latest.current.index;
    const distance = Math.abs(index - last);
    latest.current = { index, onTurn };
    if (distance > 0) {
      turnedAt.current = Date.now();
      // Where the pages rested before must not turn them back.
      clearTimeout(rest.current);
      leaving.current = last;
    }
    // Pages further away come at once: those between would be built only to pass by.
    go(distance === 1 && !prefersStillness());
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [index, pages.length]);
  useEffect(() => {
    latest.current.onTurn = onTurn;
  });
  useEffect(() => () => clearTimeout(rest.current), []);

  const follow = ({ nativeEvent: { contentOffset, layoutMeasurement } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = turned(contentOffset.x / (layoutMeasurement.width - beside));
    // Hidden screens have no width.
    if (!Number.isFinite(place)) return;
    build([pages[Math.floor(place + 0.02)]?.key, pages[Math.ceil(place - 0.02)]?.key]);
    if (!isAt(place, leaving.current)) leaving.current = -1;
    const wait = Math.max(AT_REST_AFTER_MS, turnedAt.current + TURNS_WITHIN_MS - Date.now());
    const settle = () => {
      const nearest = Math.round(place);
      // Whatever takes the focus on a page that is still coming stops it halfway.
      if (!isAt(place, nearest)) return void (wait > AT_REST_AFTER_MS && go(false));
      if (nearest === latest.current.index) return;
      // That a slow device has not moved yet is no wish to stay.
      if (nearest === leaving.current) go(false);
      else latest.current.onTurn(nearest);
    };
    clearTimeout(rest.current);
    rest.current = setTimeout(settle, wait);
  };

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled={!isBrowser}
      nestedScrollEnabled
      bounces={false}
      scrollEnabled={canSwipe}
      showsHorizontalScrollIndicator={false}
      {...PRESS_AT_ONCE}
      // Each one: after a busy moment, a last event that was held back would come when the page has been judged.
      scrollEventThrottle={1}
      onScroll={follow}
      onLayout={() => go(false)}
      style={[
        READ_FROM_LEFT,
        styles.pager,
        edges > 0 && !isBrowser && [styles.narrow, { marginHorizontal: edges }],
        style,
      ]}
      contentContainerStyle={[styles.pages, widthOf(pages.length, beside)]}
    >
      {pages.map((page, place) => (
        <View
          key={page.key}
          {...outOfReach(place !== index)}
          style={[isRTL ? READ_FROM_RIGHT : READ_FROM_LEFT, styles.page, { width: `${100 / pages.length}%` }]}
        >
          {(isEager || built.has(page.key)) && page}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Browsers stop at pages by themselves once they know where these begin.
  pager: isBrowser ? ({ scrollSnapType: 'x mandatory' } as ViewStyle) : {},
  narrow: { overflow: 'visible' },
  pages: { flexDirection: isRTL ? 'row-reverse' : 'row' },
  page: {
    overflow: 'hidden',
    ...(isBrowser && ({ scrollSnapAlign: 'center', scrollSnapStop: 'always' } as ViewStyle)),
  },
});
