import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { SetUpLessonStep, useSetUpTrialLesson } from '@/core/store/trialLessonContext';
import { I18Text, Icon, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { useShare } from '@/ui/layout/useShare';
import { COLOR, INK, paint } from '@/ui/theme';

const STEPS = [
  [SetUpLessonStep.StepOne, 'common.topic'],
  [SetUpLessonStep.StepTwo, 'common.teacher'],
  [SetUpLessonStep.StepThree, 'common.confirm'],
] as const;

/** Less wide, a phone has no room for "Confirm" in the usual size. */
const NARROW = 360;

interface ProgressStepProps {
  /** All steps are behind the learner. */
  isDone: boolean;
  /** The last step can be left for an earlier one. */
  canReturn: boolean;
}

/** How far the set-up has come. A press on an earlier step leads back to it. */
export function ProgressStep({ isDone, canReturn }: ProgressStepProps) {
  const width = useShare(520);
  const { step, setStep } = useSetUpTrialLesson();
  const size = useScreenSize().width < NARROW ? 'xxs' : 'xs';
  return (
    <View style={[styles.row, { width }]}>
      {STEPS.map(([place, tx]) => {
        const isReached = isDone || step >= place;
        const isBehind = isDone || step > place;
        const leadsBack = step > place && (canReturn || step !== SetUpLessonStep.StepThree);
        const { color, ...fill } = paint(isReached ? INK.blue : COLOR.gray[300], isReached ? COLOR.white : undefined);
        return (
          <Fragment key={place}>
            {place > SetUpLessonStep.StepOne && <View style={[styles.line, fill]} />}
            <Touch
              role="button"
              aria-current={step === place ? 'step' : undefined}
              disabled={!leadsBack}
              onPress={() => setStep(place)}
              style={[styles.pill, fill, isReached && !isBehind && styles.current]}
            >
              <View style={styles.disc}>
                <I18Text text={String(place)} size="xs" weight="medium" />
              </View>
              <I18Text tx={tx} size={size} weight="medium" align="center" color={color} style={styles.title} />
              {isBehind && <Icon icon="icCheckSmall" size={12} color={COLOR.white} containerStyle={styles.tick} />}
            </Touch>
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    paddingHorizontal: SPACE.page,
    paddingBottom: 8,
  },
  line: { flexGrow: 1, flexBasis: 4, height: 2 },
  pill: {
    flexGrow: 1,
    flexBasis: 92,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 36,
    paddingHorizontal: 6,
    paddingVertical: 4,
    borderRadius: 18,
  },
  /** A ring around the step at hand. */
  current: { boxShadow: `0 0 0 4px ${COLOR.bluer[500]}40` },
  disc: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLOR.white,
  },
  /** On the pill's edge: in it there is no room for words and a tick. */
  tick: {
    position: 'absolute',
    top: -6,
    end: -2,
    padding: 2,
    borderWidth: 1,
    borderColor: COLOR.white,
    borderRadius: 9,
    backgroundColor: INK.green,
  },
  title: { flex: 1 },
});
