import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Id } from '@/core/model/Id';
import { usePopup } from '@/realtime';
import { DialogCard } from '@/realtime/dialogs/DialogCard';
import { usePictureSize } from '@/realtime/dialogs/usePictureSize';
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
  const size = usePictureSize(200);
  useEffect(() => void play('start'), [play]);
  return (
    <DialogCard>
      <LottieAnimationView type="tavo1" style={{ width: size, height: size }} />
      <I18Text tx="quiz.startQuiz" size="lg" weight="bold" align="center" role="heading" style={styles.text} />
      <View style={styles.buttons}>
        <MainButton tx="common.skip" look="quiet" style={styles.button} onPress={() => hidePopup()} />
        <MainButton tx="quiz.reviewNow" style={styles.button} onPress={() => void startQuiz(quizId, roomId)} />
      </View>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  text: { maxWidth: 360 },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingTop: 8 },
  button: { flexGrow: 1, flexBasis: 140 },
});
