import { ScrollView, StyleSheet, View } from 'react-native';

import type { QuizQuestion } from '@/core/model/quizRecords';
import { useIsLow } from '@/ui/layout/useIsLow';
import { useIsWide } from '@/ui/layout/useIsWide';

import { isJudged } from '../attempt/QuizAttempt';
import { useQuiz } from '../attempt/QuizProvider';
import { useQuestionPadding } from '../quizLayout';
import { ListImageView } from './ListImageView';
import { questionPictures } from './questionPictures';
import { QuizAnswers } from './QuizAnswers';
import { QuizQuestionHeader } from './QuizQuestionHeader';
import { useAnswerInView } from './useAnswerInView';

/** A question with its recordings, its pictures and the answers to choose from. */
export function QuizQuestionView({ question }: { question: QuizQuestion }) {
  const pictures = questionPictures(question);
  const isLow = useIsLow();
  // Below one or two pictures, no answer would be in view. More of them need the whole row.
  const isBeside = useIsWide() && isLow && [1, 2].includes(pictures.length);
  const given = useQuiz().userAnswers.get(question.question_id);
  const { scroller, content, answer, ...seen } = useAnswerInView(isJudged(given));
  return (
    <ScrollView ref={scroller} bounces={false} scrollEventThrottle={16} style={styles.scroller} {...seen}>
      <View ref={content} style={[styles.content, { padding: useQuestionPadding() }]}>
        <QuizQuestionHeader q={question} />
        <View style={[styles.parts, isBeside && styles.beside]}>
          {pictures.length > 0 && (
            <View style={isBeside && { flex: pictures.length }}>
              <ListImageView images={pictures} />
            </View>
          )}
          <View style={isBeside && styles.answers}>
            <QuizAnswers question={question} rightAnswer={answer} />
          </View>
        </View>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  /** As high as the question, or as the room that there is. */
  scroller: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 24 },
  parts: { gap: 24 },
  beside: { flexDirection: 'row', alignItems: 'center' },
  answers: { flex: 3 },
});
