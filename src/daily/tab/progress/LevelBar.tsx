import { StyleSheet, View } from 'react-native';

import { I18Text, ProgressBar, ShimmerPlaceholder } from '@/ui';
import { COLOR } from '@/ui/theme';

import type { Progress } from './progressRules';

interface LevelBarProps {
  progress: Progress;
  level: string;
  nextLevel: string;
  isLoading: boolean;
}

/** The way from the learner's level to the next one. */
export const LevelBar = ({ progress, level, nextLevel, isLoading }: LevelBarProps) => (
  <View style={styles.box}>
    <ShimmerPlaceholder loading={isLoading} shimmerStyle={styles.barOnItsWay}>
      <ProgressBar
        percent={progress.percent}
        label={level}
        color={progress.isReady ? COLOR.green[500] : COLOR.gray[400]}
        style={styles.bar}
      />
    </ShimmerPlaceholder>
    <View style={styles.labels}>
      <ShimmerPlaceholder loading={isLoading} style={styles.label} shimmerStyle={styles.labelOnItsWay}>
        <View style={styles.level}>
          <I18Text text={level} size="xs" weight="medium" numberOfLines={1} style={styles.name} />
          <I18Text text={`(${progress.current}/${progress.max})`} size="xs" color={COLOR.gray[700]} />
        </View>
      </ShimmerPlaceholder>
      <ShimmerPlaceholder loading={isLoading} style={styles.label} shimmerStyle={styles.labelOnItsWay}>
        <I18Text text={nextLevel} size="xs" color={COLOR.gray[700]} numberOfLines={1} style={styles.name} />
      </ShimmerPlaceholder>
    </View>
  </View>
);

const styles = StyleSheet.create({
  box: { flex: 1, gap: 8 },
  bar: { height: 6, backgroundColor: COLOR.white },
  barOnItsWay: { height: 6, margin: 0 },
  labels: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 12, minHeight: 18 },
  label: { width: '40%' },
  labelOnItsWay: { height: 5, margin: 0 },
  level: { flexDirection: 'row', gap: 4, flexShrink: 1 },
  name: { flexShrink: 1 },
});
