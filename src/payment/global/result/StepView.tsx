import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { COLOR } from '@/ui/theme';

const STEPS = [1, 2, 3, 4];

const fill = (isReached: boolean) => ({ backgroundColor: isReached ? COLOR.blue : COLOR.gray[300] });

/** How far a learner from abroad has come with a purchase. */
export const StepView = ({ currentStep = 0 }: { currentStep?: number }) => (
  <View
    role="progressbar"
    aria-label={`${currentStep} / ${STEPS.length}`}
    aria-valuemin={0}
    aria-valuemax={STEPS.length}
    aria-valuenow={currentStep}
    style={styles.row}
  >
    {STEPS.map((step) => (
      <Fragment key={step}>
        {step > 1 && <View style={[styles.line, fill(step <= currentStep)]} />}
        <View style={[styles.dot, fill(step <= currentStep)]} />
      </Fragment>
    ))}
  </View>
);

const SIZE = 13;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  dot: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  /** Shorter where there is no room. */
  line: { flexShrink: 1, width: 40, height: 1 },
});
