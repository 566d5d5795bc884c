import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';

import { SetUpLessonStep, useSetUpTrialLesson } from '@/core/store/trialLessonContext';
import { backKey } from '@/platform/backKey';
import { useBackStep } from '@/shell/router';
import { I18Text, Motion, Pager, Screen } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { StepsBar } from '../StepsBar';
import { ProgressStep } from './ProgressStep';
import { SelectTeacher } from './SelectTeacher';
import { SelectTopic } from './SelectTopic';

interface SetUpPagesProps {
  /** Offers the lesson, begins with the first step and calls `onStart`. */
  greeting: (onStart: () => void) => ReactNode;
  /** The lesson is chosen already: only the last step is left. */
  isChosen?: boolean;
  /** The last step can be left for an earlier one. */
  canReturn?: boolean;
  /** The last step. */
  children: ReactNode;
}

/** Fills the screen until a newcomer has a first lesson: a greeting, and behind it the steps. */
export function SetUpPages({ greeting, isChosen = false, canReturn = false, children }: SetUpPagesProps) {
  const { step, setStep } = useSetUpTrialLesson();
  const [page, setPage] = useState(isChosen ? 1 : 0);
  useBackStep(() => {
    if (page === 0 || isChosen) backKey.exitApp();
    else if (step === SetUpLessonStep.StepOne) setPage(0);
    else if (step === SetUpLessonStep.StepTwo) setStep(SetUpLessonStep.StepOne);
  });
  return (
    <Motion isShown from="bottom" style={styles.frame}>
      {/* Behind the greeting the topics are loaded already. */}
      <Pager index={page} onTurn={setPage} canSwipe={false} isEager>
        <Screen key="greeting" safeAreaEdges={['top']} backgroundColor={COLOR.background[50]}>
          <StepsBar step={1} total={1} />
          {!isChosen && greeting(() => setPage(1))}
        </Screen>
        <Screen key="steps" safeAreaEdges={['top', 'bottom']} backgroundColor={COLOR.background[500]}>
          <I18Text
            tx="global.LetSetUp"
            role="heading"
            aria-level={1}
            size="md"
            weight="bold"
            align="center"
            style={styles.title}
          />
          <ProgressStep isDone={isChosen} canReturn={canReturn} />
          {!isChosen && (
            <>
              <SelectTopic />
              <SelectTeacher />
            </>
          )}
          {children}
        </Screen>
      </Pager>
    </Motion>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  title: { paddingHorizontal: SPACE.dialog, paddingVertical: 16 },
});
