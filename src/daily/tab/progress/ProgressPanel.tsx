import { StyleSheet, View } from 'react-native';

import { I18Text, Icon, PillButton, ShimmerPlaceholder } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR, INK } from '@/ui/theme';

import type { Progress } from './progressRules';

interface ProgressPanelProps {
  progress: Progress;
  /** What the service says about it. */
  alert: string;
  isLoading: boolean;
  onLater: () => void;
  onTest: () => void;
}

/** What the learner's progress means, with the test where there is one to take. */
export const ProgressPanel = ({ progress, alert, isLoading, onLater, onTest }: ProgressPanelProps) => (
  <View style={styles.panel}>
    <View style={styles.alert}>
      <Icon icon={progress.icon} />
      <I18Text text={alert} size="xs" style={styles.text} />
    </View>
    {progress.hasNote && <I18Text tx="daily.progressNote" size="xs" color={COLOR.gray[700]} />}
    {progress.isForced && (
      <View style={styles.warning}>
        <I18Text tx="daily.progressWarning" size="xs" color={INK.red} />
      </View>
    )}
    {progress.canTest && (
      <View style={styles.buttons}>
        {!progress.isForced && <PillButton tx="daily.notNow" onPress={onLater} />}
        <ShimmerPlaceholder loading={progress.isForced && isLoading} shimmerStyle={styles.buttonOnItsWay}>
          <PillButton tx="daily.testNow" look="filled" onPress={onTest} />
        </ShimmerPlaceholder>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  panel: { gap: 12, padding: SPACE.card, paddingTop: 4 },
  alert: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
  /** On a red tint these letters would be hard to read. */
  warning: { padding: 12, borderWidth: 1, borderColor: COLOR.red[600], borderRadius: 12, backgroundColor: COLOR.white },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12 },
  buttonOnItsWay: { width: 96, height: 36, margin: 0 },
});
