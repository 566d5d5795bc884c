import { useEffect, useRef } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTask } from '@/core/useTask';
import { MainButton } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { useIsWide } from '@/ui/layout/useIsWide';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { useLocalSound } from '@/ui/sounds';

import { answerOf, isJudged } from '../attempt/QuizAttempt';
import { useQuiz } from '../attempt/QuizProvider';
import { BAR_HEIGHT } from '../quizLayout';
import { StepButton, useStepWidth } from './StepButton';
import { Verdict } from './Verdict';

/** The verdict, and the way from question to question. `onPressDone` leads to the score. */
export function QuizBottomBar({ onPressDone }: { onPressDone: () => void }) {
  const quiz = useQuiz();
  const { currentIndex, isCompleted, onSubmitAnswer, onPrevious, onNext } = quiz;
  const given = answerOf(quiz);
  const isDone = isJudged(given);
  const canCheck = given !== undefined && !isDone;
  const { isBusy, run } = useTask(onSubmitAnswer);
  const { play } = useLocalSound();
  const { bottom } = useSafeAreaInsets();
  const isWide = useIsWide();
  const isZoomed = useIsZoomed();
  const stepWidth = useStepWidth();
  const next = useRef<HostInstance>(null);
  useEffect(() => {
    // A browser has taken the focus from the button that had the answer checked.
    const page = globalThis.document;
    if (isDone && page && page.activeElement === page.body) next.current?.focus();
  }, [isDone]);

  const goBack = () => {
    void play('previousQuestion');
    onPrevious();
  };
  const goOn = () => {
    if (isCompleted) return onPressDone();
    if (!isDone) return;
    void play('nextQuestion');
    onNext();
  };
  return (
    <View style={[styles.bar, isWide && styles.wide, !isTablet && [styles.apart, { paddingBottom: 16 + bottom }]]}>
      <Verdict quiz={quiz} isBeside={isWide} />
      <View style={[styles.buttons, isZoomed && styles.narrow]}>
        {currentIndex > 0 ? <StepButton to="previous" isLit onPress={goBack} /> : <View style={{ width: stepWidth }} />}
        <MainButton
          label="Kiểm tra"
          disabled={!canCheck}
          isLoading={isBusy && canCheck}
          onPress={() => void run()}
          style={!isWide && styles.check}
        />
        <StepButton ref={next} to="next" isLit={isDone} onPress={goOn} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { padding: 16, overflow: 'hidden' },
  wide: { minHeight: BAR_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 32 },
  /** On tablets it ends the card. */
  apart: { borderTopStartRadius: 24, borderTopEndRadius: 24 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  narrow: { gap: 4, marginHorizontal: -8 },
  /** As wide as the two others let it be, also on the narrowest phones. */
  check: { flex: 1, minWidth: 0, paddingHorizontal: 0 },
});
