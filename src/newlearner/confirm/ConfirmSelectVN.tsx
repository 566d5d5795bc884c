import { StyleSheet } from 'react-native';

import type { TrialRegistration } from '@/core/model/topicRecords';
import { SetUpLessonStep, useSetUpTrialLesson } from '@/core/store/trialLessonContext';
import { KeyboardScrollView } from '@/ui';

import { ConfirmLessonTrial } from './ConfirmLessonTrial';

/**
 * The third step in Vietnam: the lesson that the team is about to confirm. One that is held already shows at once.
 * It doesn't move in: the tab with the same card soon takes its place.
 */
export function ConfirmSelectVN({ info }: { info?: TrialRegistration }) {
  const { step } = useSetUpTrialLesson();
  if (!info && step !== SetUpLessonStep.StepThree) return null;
  return (
    <KeyboardScrollView bounces={false} style={styles.step}>
      <ConfirmLessonTrial topic_registration_info={info} />
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
});
