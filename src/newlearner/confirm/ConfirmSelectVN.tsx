import { StyleSheet } from 'react-native';

import type { TrialRegistration } from '@/core/model/topicRecords';
import { SetUpLessonStep, useSetUpTrialLesson } from '@/core/store/trialLessonContext';
import { KeyboardScrollView, Motion } from '@/ui';

import { ConfirmLessonTrial } from './ConfirmLessonTrial';

/** The third step in Vietnam: the lesson that the team is about to confirm. One that is held already shows at once. */
export function ConfirmSelectVN({ info }: { info?: TrialRegistration }) {
  const { step } = useSetUpTrialLesson();
  if (!info && step !== SetUpLessonStep.StepThree) return null;
  return (
    <Motion isShown from="right" style={styles.step}>
      <KeyboardScrollView bounces={false}>
        <ConfirmLessonTrial topic_registration_info={info} />
      </KeyboardScrollView>
    </Motion>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
});
