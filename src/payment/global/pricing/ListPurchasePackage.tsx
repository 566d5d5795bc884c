/*
 * Lists the plans for the chosen teacher as a radio group, with data and choice taken from the
 * pricing context. Without plans it shows a skeleton while they are fetched, and otherwise a
 * failure with a retry. A tap stores the plan and then asks the page to move on to the payment
 * methods.
 */
import { StyleSheet, View } from 'react-native';

import { FailureView } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { isByKeys } from '@/ui/touch/isByKeys';

import { CourseItem } from './CourseItem';
import { plansWith } from './plans';
import { PricingSkeletonView } from './PricingSkeletonView';
import { StepCard } from './StepCard';
import { usePricingContext } from './usePricingContext';

interface ListPurchasePackageProps {
  index: number;
  /** After each tap, also on the plan that was chosen already. */
  onScrollToPaymentMethod: () => void;
}

/**
 * Serves as the heading and as the spoken name of the radio group.
 */
const TITLE = 'Choose your plan';

/** The plans with the chosen kind of teacher. */
export function ListPurchasePackage({ index, onScrollToPaymentMethod }: ListPurchasePackageProps) {
  // Plans that are there stay in view during a further fetch, since the skeleton and the failure
  // both need an empty list. The choice is matched by id, so it holds when a fetch brings new
  // objects.
  const { packages, allPackages, teacher, selectedPackage, setPackage } = usePricingContext();
  const plans = plansWith(allPackages, teacher);
  return (
    <StepCard index={index} title={TITLE}>
      {plans.length === 0 && packages.isFetching && <PricingSkeletonView />}
      {plans.length === 0 && !packages.isFetching && (
        <FailureView isQuiet error={packages.error} onRetry={() => void packages.refetch()} />
      )}
      {plans.length > 0 && (
        <View role="radiogroup" aria-label={TITLE} style={styles.list}>
          {plans.map((plan, place) => (
            <CourseItem
              key={plan.id}
              item={plan}
              index={place}
              selected={plan.id === selectedPackage?.id}
              onPress={() => {
                // Stored on each tap, before the page moves, so that the mark can be seen first.
                setPackage(plan);
                // What has the focus stays in view.
                if (!isByKeys()) onScrollToPaymentMethod();
              }}
            />
          ))}
        </View>
      )}
    </StepCard>
  );
}

const styles = StyleSheet.create({ list: { gap: SPACE.blocks } });
