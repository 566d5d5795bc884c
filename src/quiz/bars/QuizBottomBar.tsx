import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTask } from '@/core/useTask';
import { MainButton } from '@/ui';
import { TapShield } from '@/ui/guard';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { useIsWide } from '@/ui/layout/useIsWide';
import { useLocalSound } from '@/ui/sounds';

import { answerOf, isJudged } from '../attempt/QuizAttempt';
import { useQuiz } from '../attempt/QuizProvider';
import { BAR_HEIGHT } from '../quizLayout';
import { STEP_WIDTH, StepButton } from './StepButton';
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
      <Verdict isBeside={isWide} />
      <View style={styles.buttons}>
        {currentIndex > 0 ? <StepButton to="previous" isLit onPress={goBack} /> : <View style={STEP_WIDTH} />}
        {/* A group: after the verdict, keys go on from the button that asked for it to the next one. */}
        <View role="group" style={[styles.buttons, styles.onwards, isWide && styles.roomy]}>
          <MainButton
            label="Kiểm tra"
            disabled={!canCheck}
            isLoading={isBusy && canCheck}
            onPress={() => void run()}
            style={[styles.check, isDone && styles.checked]}
          />
          <StepButton to="next" isLit={isDone} isMain={isDone} onPress={goOn} />
        </View>
      </View>
      {/* The way on has grown to where the other button was: the second half of a double press must not go on. */}
      <TapShield of={isDone} isUnderFinger />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { padding: SPACE.page, overflow: 'hidden' },
  wide: { minHeight: BAR_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 32 },
  /** Of the card, which it ends on a tablet. */
  apart: { borderTopStartRadius: 24, borderTopEndRadius: 24 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  onwards: { flexGrow: 1, flexShrink: 1 },
  roomy: { minWidth: 240 },
  /** At 200 % zoom it takes two lines: those beside it must stay in reach. */
  check: { flexGrow: 1, flexShrink: 1, minWidth: 0, paddingHorizontal: 0 },
  /** It has done its part. */
  checked: { flexGrow: 0, width: 100 },
});
