import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RoadmapStage } from '@/core/model/roadmapRecords';
import { $router } from '@/shell/router';
import { I18Text, Icon, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { TargetBar } from './TargetBar';

/** How far the learner is with a stage's objectives. A press lists them. */
export const StageTargetProgress = memo(function StageTargetProgress({ stage }: { stage: RoadmapStage }) {
  const { objective_completed_count: reached, learning_objectives: all } = stage;
  return (
    <Touch role="button" onPress={() => $router.push('Target', { stage })} style={styles.card}>
      <View style={styles.line}>
        <I18Text tx="common.target" weight="medium" style={styles.title} />
        <I18Text text={`(${reached}/${all.length})`} color={COLOR.gray[700]} />
        <Icon icon="arrowRight" size={20} containerStyle={styles.arrow} />
      </View>
      <TargetBar stage={stage} />
    </Touch>
  );
});

const styles = StyleSheet.create({
  card: { gap: 12, marginHorizontal: SPACE.page, padding: SPACE.card, borderRadius: 16, backgroundColor: COLOR.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flexShrink: 1 },
  arrow: { marginStart: 'auto' },
});
