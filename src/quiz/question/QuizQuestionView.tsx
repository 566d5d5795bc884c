import { ScrollView, StyleSheet, View } from 'react-native';

import type { QuizQuestion } from '@/core/model/quizRecords';
import { useIsWide } from '@/ui/layout/useIsWide';
import { useScreenSize } from '@/ui/layout/useScreenSize';

import { useQuestionPadding } from '../quizLayout';
import { ListImageView } from './ListImageView';
import { QuizAnswers } from './QuizAnswers';
import { QuizQuestionHeader } from './QuizQuestionHeader';
import { questionPictures } from './questionPictures';

/** A question with its recordings, its pictures and the answers to choose from. The next one begins at its top. */
export function QuizQuestionView({ question }: { question: QuizQuestion }) {
  const pictures = questionPictures(question);
  const isWide = useIsWide();
  const { height } = useScreenSize();
  // A phone held sideways: below a picture, no answer would be in view.
  const isBeside = isWide && height < 500 && pictures.length === 1;
  return (
    <ScrollView
      key={question.question_id}
      bounces={false}
      style={styles.scroller}
      contentContainerStyle={[styles.content, { padding: useQuestionPadding() }]}
    >
      <QuizQuestionHeader q={question} />
      <View style={[styles.parts, isBeside && styles.beside]}>
        {pictures.length > 0 && (
          <View style={isBeside && styles.picture}>
            <ListImageView images={pictures} />
          </View>
        )}
        <View style={isBeside && styles.answers}>
          <QuizAnswers question={question} />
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
  picture: { flex: 1 },
  answers: { flex: 3 },
});
