/*
 * Lists the levels as cards on a scrolling screen. The hook gives the levels, and as long as there
 * are none MissingLevels stands in for them. Each level is compared with the child's own: those
 * reached are in colour, the others grey.
 */
import { useChild } from '@/core/store/accessors';
import { Screen } from '@/ui';
import { COLOR } from '@/ui/theme';

import { isReached, levelState } from '../home/road/levelState';
import { openLevel } from '../home/road/openLevel';
import { MissingLevels } from '../levels/MissingLevels';
import { RoadmapLevelCard } from '../levels/RoadmapLevelCard';
import { useLevels } from '../levels/useLevels';

/** Every level as a card. No page of the app shows them. */
export default function LevelCards() {
  const own = useChild()?.level;
  // The rest is error and onRetry, just what MissingLevels takes. Once there are levels, an error
  // is not shown.
  const { levels, ...missing } = useLevels();
  return (
    <Screen
      preset="scroll"
      backgroundColor={COLOR.background[50]}
      contentContainerStyle={{ paddingTop: 60, paddingBottom: 40, gap: 24 }}
    >
      {!levels && <MissingLevels {...missing} />}
      {levels?.map((level, index) => (
        <RoadmapLevelCard
          key={level.level}
          item={level}
          index={index}
          state={isReached(levelState(level.level, own)) ? 'animated' : 'grayscale'}
          disabled={level.status === 1}
          onPress={() => openLevel(level)}
        />
      ))}
    </Screen>
  );
}
