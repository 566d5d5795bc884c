import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SetUpLessonStep, useSetUpTrialLesson } from '@/core/store/trialLessonContext';
import { useTranslation } from '@/i18n';
import { TrackingService } from '@/shell/tracking';
import { I18Text, Icon, Motion } from '@/ui';

import ConfirmAndPaySchedule from './ConfirmAndPaySchedule';

interface ConfirmSelectProps {
  /** Offers the way back to the topics. */
  isBack?: boolean;
}

/** The third step from abroad: what was chosen, and the payment. */
export const ConfirmSelect = (props: ConfirmSelectProps) =>
  useSetUpTrialLesson().step === SetUpLessonStep.StepThree && <Confirmation {...props} />;

function Confirmation({ isBack = false }: ConfirmSelectProps) {
  const { t } = useTranslation();
  const { setStep, topicSelected, teacherSelected, selectedTime } = useSetUpTrialLesson();
  const [now] = useState(Date.now);
  useEffect(() => void TrackingService.logMKT('View_Confirm_Pay_Test'), []);
  const time = selectedTime ?? now;
  return (
    <Motion isShown from="right" style={styles.step}>
      <View style={styles.head}>
        {isBack && (
          <Icon
            icon="back"
            accessibilityLabel={t('common.back')}
            onPress={() => setStep(SetUpLessonStep.StepOne)}
          />
        )}
        <I18Text tx="global.confirmAndPay" role="heading" size={24} weight="bold" align="center" style={styles.title} />
        {isBack && <View style={styles.side} />}
      </View>
      <ConfirmAndPaySchedule
        mod={teacherSelected}
        selectedTime={time}
        selectedDay={time}
        hashtagId={topicSelected?.hash_tag_id}
        topicId={topicSelected?.topic_id}
        topic={topicSelected}
      />
    </Motion>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 12 },
  title: { flex: 1 },
  side: { width: 24 },
});
