import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { useScreenSize } from '@/ui/layout/useScreenSize';
import type { LongListRef } from '@/ui/list';
import { prefersStillness } from '@/ui/motion/prefersStillness';

import { currentPlace, type RoadmapRow } from './rowsOf';

/** By then the learner has seen that more lessons lie above. */
const SEEN_AFTER_MS = 500;

/** Has the list stand at the learner's lesson, unless the learner has taken hold of it since that lesson came up. */
export function useCurrentLesson(rows: readonly RoadmapRow[], current: number) {
  const list = useRef<LongListRef>(null);
  const isHeld = useRef(false);
  const hasStood = useRef(false);
  const [pulls, setPulls] = useState(0);
  const [wasLoaded] = useState(rows.length > 0);
  const { index, viewPosition } = currentPlace(rows, current);
  const { width } = useScreenSize();

  useEffect(() => {
    isHeld.current = false;
  }, [index]);
  // A list that is out of view has no places.
  useFocusEffect(
    useCallback(() => {
      if (index === 0) return;
      const stand = () => {
        if (isHeld.current) return;
        list.current?.scrollToIndex({ index, viewPosition, animated: hasStood.current && !prefersStillness() });
        hasStood.current = true;
      };
      const pause = setTimeout(stand, wasLoaded && !hasStood.current ? 0 : SEEN_AFTER_MS);
      return () => clearTimeout(pause);
      // Rows that have changed or a turned device may have moved it, and a pull has led away from it.
      // eslint-disable-next-line react-hooks/exhaustive-deps
    }, [rows, index, viewPosition, pulls, width]),
  );
  return {
    list,
    hold: () => {
      isHeld.current = true;
    },
    /** After a pull: back to the lesson once the course has been loaded anew. */
    comeBack: async (loaded: Promise<void>) => {
      isHeld.current = false;
      await loaded;
      setPulls((count) => count + 1);
    },
  };
}
