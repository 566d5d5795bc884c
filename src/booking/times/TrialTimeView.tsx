/*
 * Shows the same time picker as a normal booking, but keeps the chosen time in the trial lesson
 * context instead of in the view. It books nothing itself: the confirmed time goes to `onConfirm`,
 * and `isDeciding` keeps the button loading meanwhile.
 */
import { StyleSheet, View } from 'react-native';

import { useSetUpTrialLesson } from '@/core/store/trialLessonContext';
import { CloseButton, I18Text } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { TimePicker } from './TimePicker';
import { useTimeChoice } from './useTimeChoice';

interface TrialTimeViewProps {
  mod: { id: number };
  /**
   * Called directly by the close button; this view has no closing of its own to wait for.
   */
  onBack: () => void;
  /** Gets the chosen time, in milliseconds. */
  onConfirm: (startTime: number) => void;
}

/** Fills the sheet in which a newcomer picks the time of the first lesson. */
export function TrialTimeView({ mod, onBack, onConfirm }: TrialTimeViewProps) {
  const { selectedTime: time, setSelectedTime: pickTime, isDeciding } = useSetUpTrialLesson();
  // The order matters: `time` and `pickTime` come after the spread and so replace those of
  // `useTimeChoice`, which still supplies days, errors and the retry.
  const choice = { ...useTimeChoice(mod.id), time, pickTime };
  return (
    <View style={styles.view}>
      <View style={styles.header}>
        <I18Text text="Choose Time" role="heading" size="lg" weight="medium" style={styles.title} />
        <CloseButton onPress={onBack} />
      </View>
      <TimePicker choice={choice} isBusy={isDeciding} onConfirm={onConfirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: COLOR.white },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: SPACE.page },
  title: { flex: 1 },
});
