import { useTask } from '@/core/useTask';
import { useChild } from '@/core/store/accessors';
import { Screen } from '@/ui';

import { levelState } from '../home/road/levelState';
import { openLevel } from '../home/road/openLevel';
import { RoadmapLevelCard } from '../levels/RoadmapLevelCard';
import { useLevels } from '../levels/useLevels';

/** Every level as a card. No page of the app shows them. */
export default function LevelCards() {
  const own = useChild()?.level;
  const { run: open } = useTask(openLevel);
  return (
    <Screen preset="scroll" safeAreaEdges={['top', 'bottom']} contentContainerStyle={{ paddingVertical: 80, gap: 24 }}>
      {useLevels().map((level, index) => (
        <RoadmapLevelCard
          key={level.level}
          item={level}
          index={index}
          state={levelState(level.level, own) === 'ahead' ? 'grayscale' : 'animated'}
          disabled={level.status === 1}
          onPress={() => void open(level)}
        />
      ))}
    </Screen>
  );
}
