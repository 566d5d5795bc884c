import { ScrollView, StyleSheet } from 'react-native';

import type { QuizQuestion } from '@/core/model/quizRecords';

import { useQuestionPadding } from '../quizLayout';
import { ListImageView } from './ListImageView';
import { QuizAnswers } from './QuizAnswers';
import { QuizQuestionHeader } from './QuizQuestionHeader';
import { questionPictures } from './questionPictures';

/** A question with its recordings, its pictures and the answers to choose from. The next one begins at its top. */
export const QuizQuestionView = ({ question }: { question: QuizQuestion }) => (
  <ScrollView
    key={question.question_id}
    bounces={false}
    style={styles.scroller}
    contentContainerStyle={[styles.content, { padding: useQuestionPadding() }]}
  >
    <QuizQuestionHeader q={question} />
    <ListImageView images={questionPictures(question)} />
    <QuizAnswers question={question} />
  </ScrollView>
);

const styles = StyleSheet.create({
  /** As high as the question, or as the room that there is. */
  scroller: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 24 },
});
