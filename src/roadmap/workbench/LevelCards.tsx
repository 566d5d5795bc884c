import { useChild } from '@/core/store/accessors';
import { Screen } from '@/ui';
import { COLOR } from '@/ui/theme';

import { levelState } from '../home/road/levelState';
import { openLevel } from '../home/road/openLevel';
import { RoadmapLevelCard } from '../levels/RoadmapLevelCard';
import { useLevels } from '../levels/useLevels';

/** Every level as a card. No page of the app shows them. */
export default function LevelCards() {
  const own = useChild()?.level;
  return (
    <Screen
      preset="scroll"
      backgroundColor={COLOR.background[50]}
      contentContainerStyle={{ paddingTop: 60, paddingBottom: 40, gap: 24 }}
    >
      {useLevels().map((level, index) => (
        <RoadmapLevelCard
          key={level.level}
          item={level}
          index={index}
          state={levelState(level.level, own) === 'ahead' ? 'grayscale' : 'animated'}
          disabled={level.status === 1}
          onPress={() => void openLevel(level)}
        />
      ))}
    </Screen>
  );
}
