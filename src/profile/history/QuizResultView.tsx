import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api';
import { expectData } from '@/core/http';
import type { QuizInfo } from '@/core/model/quizRecords';
import { useCached } from '@/core/queries/useCached';
import { ChasingDots, FailureView, I18Text, ImageSharedElement, KeyboardScrollView, SheetHeader } from '@/ui';
import { fetchIcons } from '@/ui/icons';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { QuizResultQuestionView } from './QuizResultQuestionView';

// Without a connection the sheet says so, and closes.
fetchIcons('close');

const fetchResult = async ({ user_quiz_id, quiz_id }: QuizInfo) =>
  expectData(await api.quiz.detail(user_quiz_id || quiz_id));

interface QuizResultViewProps {
  quizInfo: QuizInfo;
  /** Closes the sheet. */
  onDismiss: () => void;
}

/** Each question of a quiz, and what the learner answered. */
export function QuizResultView({ quizInfo, onDismiss }: QuizResultViewProps) {
  const { user_quiz_id, quiz_id } = quizInfo;
  const { data, error, isFetching, refetch } = useCached({
    queryKey: ['Quiz_Result', user_quiz_id, quiz_id],
    queryFn: () => fetchResult(quizInfo),
    // Each opening asks anew: the quiz may have been taken again.
    gcTime: 0,
  });
  return (
    <>
      <SheetHeader tx="quiz.homeworkTitle" onClose={onDismiss} />
      {data ? (
        <KeyboardScrollView style={styles.scroller} contentContainerStyle={styles.content}>
          <View style={styles.topic}>
            <ImageSharedElement source={data.topic_image} style={styles.picture} />
            <I18Text text={data.topic_title} weight="medium" style={styles.title} />
          </View>
          {data.questions.map((question, index) => (
            <QuizResultQuestionView key={index} item={question} index={index} />
          ))}
        </KeyboardScrollView>
      ) : error && !isFetching ? (
        <FailureView error={error} onRetry={() => void refetch()} />
      ) : (
        <View style={styles.waiting}>
          <ChasingDots size={40} color={COLOR.primary[500]} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  scroller: { flex: 1 },
  content: { paddingHorizontal: SPACE.page, paddingBottom: 16 },
  topic: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  picture: { height: 60, aspectRatio: 16 / 9, borderRadius: 8 },
  title: { flex: 1 },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
