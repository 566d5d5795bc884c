import { useMemo } from 'react';

import { getCommunityRoomLevelCreateRoom } from '@/core/model/communityRoomLevels';
import type { Level } from '@/core/model/records';
import { useAppSelector } from '@/core/store/store';

import { levelsToOffer } from './newRoom';

/** The levels that a new room can be recommended for. */
export function useRecommentLevel(): readonly Level[] {
  const items = useAppSelector(({ configure }) => configure.items);
  const levels = useAppSelector(({ configure }) => configure.levels.entities);
  return useMemo(() => levelsToOffer(getCommunityRoomLevelCreateRoom(items), levels), [items, levels]);
}
