/*
 * Draws three cards in the place of the teachers, the plans and the payment methods. They get no
 * title, so `StepCard` draws a placeholder for the heading and shows no number.
 */
import { StyleSheet, View } from 'react-native';

import { PageSkeleton, ShimmerPlaceholder } from '@/ui';

import { PaymentMethodSkeletonView } from './PaymentMethodSkeletonView';
import { PricingSkeletonView } from './PricingSkeletonView';
import { StepCard } from './StepCard';

/** Stands for the steps until it is known which there are. */
export const PricingPageSkeleton = () => (
  <PageSkeleton style={styles.steps}>
    <StepCard>
      <View style={styles.pair}>
        <ShimmerPlaceholder loading style={styles.half} shimmerStyle={styles.choice} />
        <ShimmerPlaceholder loading style={styles.half} shimmerStyle={styles.choice} />
      </View>
    </StepCard>
    <StepCard>
      <PricingSkeletonView />
    </StepCard>
    <StepCard>
      <PaymentMethodSkeletonView />
    </StepCard>
  </PageSkeleton>
);

/**
 * The gap of 24 and the height of 56 match the steps in `PricingSteps` and the answers in
 * `ChoicePair`.
 */
const styles = StyleSheet.create({
  steps: { gap: 24 },
  /** The kinds of teachers, side by side. */
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  choice: { height: 56, margin: 0, borderRadius: 14 },
});
