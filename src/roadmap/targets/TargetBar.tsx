import { StyleSheet, View } from 'react-native';

import type { RoadmapStage } from '@/core/model/roadmapRecords';
import { ProgressBar } from '@/ui';
import { COLOR } from '@/ui/theme';

/** How many of a stage's objectives the learner has reached. The numbers stand beside it. */
export function TargetBar({ stage }: { stage: RoadmapStage }) {
  const { objective_completed_count: reached, learning_objectives: all } = stage;
  const share = Math.min(reached / Math.max(all.length, 1), 1);
  return (
    <View aria-hidden>
      <ProgressBar percent={100 * share} color={COLOR.dark} style={styles.track} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 8, backgroundColor: COLOR.gray[200] },
});
