/*
 * Frames an answer as a radio button and dresses it by what has been given for its question so
 * far. The answer given comes from the quiz's shared state, `answerMark` turns it into a mark, and
 * the mark picks the frame's colours and, after a verdict, a sign. Once the question is judged,
 * the touch is disabled.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { Id } from '@/core/model/Id';
import type { QuizAnswer } from '@/core/model/quizRecords';
import { useTranslation } from '@/i18n';
import { Icon, Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

import { isJudged } from '../attempt/QuizAttempt';
import { useQuiz } from '../attempt/QuizProvider';
import { verdictLooks } from '../verdictLooks';
import { answerMark } from './answerMark';

export interface AnswerProps {
  answer: QuizAnswer;
  questionId: Id;
  onPress: () => void;
}

interface AnswerTouchProps extends AnswerProps {
  style?: StyleProp<ViewStyle>;
  /**
   * Required, since the shared style sets only how far the sign stands above the frame: the caller
   * names the side.
   */
  signStyle: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The part of an answer that chooses it. Once the question is judged, it tells whether that was right. */
export function AnswerTouch({ answer, questionId, onPress, style, signStyle, children }: AnswerTouchProps) {
  const { t } = useTranslation();
  const given = useQuiz().userAnswers.get(questionId);
  const mark = answerMark(answer.id, given);
  // Only a verdict brings a sign; `none` and `chosen` have none. Its words also join the label, as
  // the icon alone would tell a screen reader nothing.
  const sign = mark === 'correct' || mark === 'wrong' ? verdictLooks[mark] : undefined;
  return (
    <Touch
      role="radio"
      aria-checked={answer.id === given?.answer}
      aria-label={sign ? `${answer.title}, ${t(sign.tx)}` : answer.title}
      disabled={isJudged(given)}
      onPress={onPress}
      style={[styles.frame, looks[mark], style]}
    >
      {children}
      {sign && <Icon icon={sign.icon} size={24} containerStyle={[styles.sign, signStyle]} />}
    </Touch>
  );
}

const styles = StyleSheet.create({
  frame: { borderWidth: 1.5, borderRadius: 16 },
  sign: { position: 'absolute', top: -10 },
});

/**
 * Shared by `chosen` and `wrong`: a wrong choice keeps its frame after the verdict and differs by
 * its sign alone.
 */
const orange = { borderColor: COLOR.primary[500], backgroundColor: '#FFF2E8' };

const looks = StyleSheet.create({
  none: { borderColor: COLOR.gray[300], backgroundColor: COLOR.white },
  chosen: orange,
  wrong: orange,
  correct: { borderColor: '#799C1E', backgroundColor: '#F4F9E9' },
});
