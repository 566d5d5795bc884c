import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Id } from '@/core/model/Id';
import { usePopup } from '@/realtime';
import { DialogCard } from '@/realtime/dialogs/DialogCard';
import { I18Text, LottieAnimationView, MainButton } from '@/ui';
import { useLocalSound } from '@/ui/sounds';

import { startQuiz } from './startQuiz';

interface QuizAfterRoomProps {
  quizId: Id;
  roomId: string;
}

/** Offers the quiz of a lesson. */
export function QuizAfterRoom({ quizId, roomId }: QuizAfterRoomProps) {
  const { hidePopup } = usePopup();
  const { play } = useLocalSound();
  useEffect(() => void play('start'), [play]);
  return (
    <DialogCard>
      <LottieAnimationView type="tavo1" style={styles.animation} />
      <I18Text tx="quiz.startQuiz" size="lg" weight="bold" align="center" role="heading" style={styles.text} />
      <View style={styles.buttons}>
        <MainButton tx="common.skip" look="quiet" style={styles.button} onPress={() => hidePopup()} />
        <MainButton tx="quiz.reviewNow" style={styles.button} onPress={() => void startQuiz(quizId, roomId)} />
      </View>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  animation: { width: 200, height: 200 },
  text: { maxWidth: 360 },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12, paddingTop: 8 },
  button: { flex: 1 },
});
