import type { QuizQuestion } from '@/core/model/quizRecords';
import { I18Text } from '@/ui';

/** A question with its recordings, its pictures and the answers to choose from. */
export const QuizQuestionView = ({ question }: { question: QuizQuestion }) => <I18Text text={question.title} />;
