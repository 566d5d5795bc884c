import { StyleSheet, View } from 'react-native';

import { useSetUpTrialLesson } from '@/core/store/trialLessonContext';
import { CloseButton, I18Text } from '@/ui';
import { COLOR } from '@/ui/theme';

import type { ScheduleViewProps } from './ScheduleView';
import { TimePicker } from './TimePicker';
import { useTimeChoice } from './useTimeChoice';

interface TrialTimeViewProps extends Pick<ScheduleViewProps, 'mod' | 'timeShiftID' | 'onBack'> {
  onPick?: (startTime: number) => void;
}

/** Fills the sheet in which a newcomer picks the time of the first lesson. */
export function TrialTimeView({ mod, timeShiftID, onBack, onPick }: TrialTimeViewProps) {
  const choice = useTimeChoice(mod.id, timeShiftID);
  const { selectedTime: time, setSelectedTime: pickTime, isDeciding } = useSetUpTrialLesson();
  return (
    <View style={styles.view}>
      <View style={styles.header}>
        <I18Text text="Choose Time" role="heading" size="lg" weight="medium" style={styles.title} />
        <CloseButton onPress={onBack} />
      </View>
      <TimePicker choice={{ ...choice, time, pickTime }} isBusy={isDeciding} onConfirm={(start) => onPick?.(start)} />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: COLOR.white },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  title: { flex: 1 },
});
