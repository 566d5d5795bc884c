import { type RefObject, useEffect, useRef } from 'react';

import { useUserInfo } from '@/core/store/accessors';
import type { LongListRef } from '@/ui/list';

import { tooltipMemory } from './tooltipMemory';

const DRAWN_AFTER_MS = 250;

/** Brings the explained card into view once, if it stands below the favourites. */
export function useTooltipJump(list: RefObject<LongListRef | null>, index: number | undefined): void {
  const learnerId = useUserInfo()?.id;
  const hasJumped = useRef(false);
  useEffect(() => {
    if (index === undefined || learnerId === undefined || hasJumped.current || tooltipMemory.knows(learnerId)) return;
    const timer = setTimeout(() => {
      hasJumped.current = true;
      list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: false });
    }, DRAWN_AFTER_MS);
    return () => clearTimeout(timer);
  }, [list, index, learnerId]);
}
