import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { QuizStatus } from '@/core/model/enums';
import type { QuizInfo } from '@/core/model/quizRecords';
import { quizOffer, usePopup } from '@/realtime';
import { BottomSheet, type BottomSheetRef, I18Text, Icon, PillButton, Touch } from '@/ui';
import { INK } from '@/ui/theme';

import { QuizResultView } from './QuizResultView';

interface HomeworkLineProps {
  quiz: QuizInfo;
  roomId: string;
}

/** How the quiz of a lesson went, and the way to take it again. */
export function HomeworkLine({ quiz, roomId }: HomeworkLineProps) {
  const { addPopup, showPopup } = usePopup();
  const sheet = useRef<BottomSheetRef>(null);
  const { status, quiz_id, correct_count: correctCount, question_count: questionCount } = quiz;
  const isCompleted = status === QuizStatus.COMPLETED;
  if (!isCompleted && status !== QuizStatus.NOT_STARTED) return null;
  const offer = () => {
    addPopup(quizOffer({ quiz_id, room_id: roomId }));
    showPopup();
  };
  return (
    <View style={styles.line}>
      {isCompleted ? (
        <>
          <I18Text tx="quiz.homeworkResult" txOptions={{ correctCount, questionCount }} size="xs" />
          <Touch role="button" onPress={() => sheet.current?.present()} style={styles.view}>
            <I18Text tx="quiz.view" size="xs" weight="medium" color={INK.orange} />
            <Icon icon="arrowRight" size={16} color={INK.orange} />
          </Touch>
        </>
      ) : (
        <I18Text tx="classHistory.homeworkNotDone" size="xs" color={INK.red} />
      )}
      <PillButton tx="classHistory.quiz" onPress={offer} style={styles.quiz} />
      <BottomSheet ref={sheet} height={0.8} isDetached>
        <QuizResultView quizInfo={quiz} onDismiss={() => sheet.current?.dismiss()} />
      </BottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 4 },
  view: { minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: 4 },
  quiz: { marginStart: 'auto' },
});
