import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useClosePage } from '@/shell/router';
import { Screen } from '@/ui';
import { TapShield } from '@/ui/guard';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { useLocalSound } from '@/ui/sounds';
import { COLOR } from '@/ui/theme';

import { useQuiz } from './attempt/QuizProvider';
import { isNearEnd } from './bars/lastMinutes';
import { QuizBottomBar } from './bars/QuizBottomBar';
import { QuizTopbar } from './bars/QuizTopbar';
import { useAtmosphere } from './bars/useAtmosphere';
import { EndQuizView } from './dialogs/EndQuizView';
import { QuizTimeoutModal } from './dialogs/QuizTimeoutModal';
import { QuestionSkeleton } from './question/QuestionSkeleton';
import { QuizQuestions } from './question/QuizQuestions';
import { QuizCard } from './QuizCard';
import { useQuizWidth } from './quizLayout';
import { QuizResultPanel } from './result/QuizResultPanel';
import { useTellQuizDone } from './useTellQuizDone';

type QuizScreenState = 'doing' | 'result';

/** One question after the other, and then the score. */
export function UIQuizScreen() {
  const attempt = useQuiz();
  const { quiz, timeCount, isCompleted, onResult } = attempt;
  const { play } = useLocalSound();
  const close = useClosePage();
  const width = useQuizWidth();
  const [state, setState] = useState<QuizScreenState>('doing');
  const [isLeaving, setLeaving] = useState(false);
  useTellQuizDone(isCompleted);
  useAtmosphere(state === 'doing' && isNearEnd(attempt));

  const isOver = timeCount <= 0;
  useEffect(() => {
    if (!isOver) return;
    void play('timeout');
    setLeaving(false);
  }, [isOver, play]);

  const showResult = () => {
    setLeaving(false);
    void onResult();
    setState('result');
  };
  const goBack = () => {
    void play('qQuit');
    if (isCompleted) close();
    else setLeaving(true);
  };

  const bar = <QuizBottomBar onPressDone={showResult} />;
  return (
    <Screen backgroundColor={COLOR.background[50]}>
      <QuizTopbar onBack={goBack} />
      <View style={[styles.column, { width }, width !== '100%' && styles.between]}>
        {state === 'result' ? (
          <QuizResultPanel />
        ) : (
          <QuizCard>
            {quiz ? <QuizQuestions /> : <QuestionSkeleton />}
            {isTablet && quiz && bar}
          </QuizCard>
        )}
      </View>
      {!isTablet && state === 'doing' && bar}
      <EndQuizView
        isShow={isLeaving}
        onNext={() => setLeaving(false)}
        // Without questions yet there is no score, and no clock should start.
        onSkip={quiz ? showResult : close}
        onDismiss={() => setLeaving(false)}
      />
      <QuizTimeoutModal isShow={isOver && state === 'doing'} onPress={showResult} />
      {/* Where the last question's way on was, the score has its way home. */}
      <TapShield of={state} isUnderFinger />
    </Screen>
  );
}

const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignSelf: 'center',
    padding: SPACE.page,
  },
  /** Free room at its sides. */
  between: { paddingHorizontal: 0 },
});
