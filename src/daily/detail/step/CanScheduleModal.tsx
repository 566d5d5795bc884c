import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { BottomSheet, type BottomSheetRef, CloseButton, I18Text, MainButton } from '@/ui';

import { questionOf, type Step } from './stepToConfirm';
import { useSelectModAction } from './useSelectModAction';

export interface CanScheduleRef {
  onShow: (step: Step) => void;
  dismiss: () => void;
}

/** Asks before a lesson of a course is taken again that is studied or booked. */
export function CanScheduleModal({ ref }: { ref: Ref<CanScheduleRef> }) {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  const [step, setStep] = useState<Step>();
  const dismiss = () => sheet.current?.dismiss();
  useImperativeHandle(ref, () => ({
    onShow(next) {
      setStep(next);
      sheet.current?.present();
    },
    dismiss,
  }));
  return (
    <BottomSheet ref={sheet} isDetached label={step && t(questionOf(step).title)}>
      {step && <Question step={step} onClose={dismiss} />}
    </BottomSheet>
  );
}

function Question({ step, onClose }: { step: Step; onClose: () => void }) {
  const { topic, type, currentRoadmap } = step;
  const { title, message, yes } = questionOf(step);
  const choose = useSelectModAction({
    type: 'roadmap',
    topicID: topic.topic_id || topic.id || '',
    hashtagID: currentRoadmap.hashtag_id,
    topicHashtagID: topic.topic_hashtag_id,
    currentRoadmap,
    isTomorrow: type === 'next' ? true : undefined,
  });
  const proceed = () => {
    choose();
    onClose();
  };
  return (
    <View style={styles.content}>
      <I18Text tx={title} role="heading" size="lg" weight="medium" style={styles.title} />
      <I18Text tx={message} style={styles.message} />
      <View style={styles.buttons}>
        <MainButton tx="common.action_close" look="quiet" onPress={onClose} style={styles.button} />
        <MainButton tx={yes} onPress={proceed} style={styles.button} />
      </View>
      <CloseButton onPress={onClose} style={styles.close} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 24, paddingTop: 8 },
  title: { paddingEnd: 40 },
  message: { lineHeight: 22 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 8 },
  button: { flex: 1, minWidth: 120 },
  close: { position: 'absolute', top: 4, end: 20 },
});
