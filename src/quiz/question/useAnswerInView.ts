import { useCallback, useEffect, useRef, useState } from 'react';
import type {
  HostInstance,
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollViewInstance,
} from 'react-native';

import { prefersStillness } from '@/ui/motion/prefersStillness';

/** Around the answer, with the sign at its corner. */
const MARGIN = 16;

/**
 * A verdict takes its room from the question above it. The right answer is what the learner wants to see then, so it
 * stays in view. A question that was judged before is shown from its beginning.
 */
export function useAnswerInView(isJudged: boolean) {
  const [wasJudged] = useState(isJudged);
  const isNews = isJudged && !wasJudged;
  const scroller = useRef<ScrollViewInstance>(null);
  const content = useRef<HostInstance>(null);
  const answer = useRef<HostInstance>(null);
  const seen = useRef({ top: 0, height: 0 });

  const show = useCallback((animated: boolean) => {
    if (!content.current) return;
    answer.current?.measureLayout(content.current, (_x, y, _width, height) => {
      const { top, height: room } = seen.current;
      const [first, last] = [Math.max(0, y - MARGIN), y + height + MARGIN - room];
      const target = top < last ? last : Math.min(top, first);
      if (target !== top) scroller.current?.scrollTo({ y: target, animated });
    });
  }, []);
  useEffect(() => {
    if (isNews) show(!prefersStillness());
  }, [isNews, show]);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    seen.current.height = nativeEvent.layout.height;
    if (isNews) show(false);
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    seen.current.top = nativeEvent.contentOffset.y;
  };
  return { scroller, content, answer, onLayout, onScroll };
}
