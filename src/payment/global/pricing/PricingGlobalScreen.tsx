import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { useParams } from '@/shell/router';
import { FailureView, I18Text, Screen, useFocusKept } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { PricingProvider } from './PricingProvider';
import { PricingSteps } from './PricingSteps';
import { useHandedCoupon } from './useHandedCoupon';
import { usePricingContext } from './usePricingContext';

/** A tab says its name, a page of its own has a way back. */
function Page() {
  useFocusKept();
  const isTab = useNavigation().getState()?.type === 'tab';
  useHandedCoupon();
  const { packages, methods, selectedPackage, selectedMethod } = usePricingContext();
  // Each step asks again for its own list; where both are missing one "Retry" will do.
  const hasSteps = selectedPackage || selectedMethod || packages.isFetching || methods.isFetching;
  const retry = () => {
    void packages.refetch();
    void methods.refetch();
  };
  return (
    <Screen safeAreaEdges={isTab ? ['top'] : ['bottom']} backgroundColor={COLOR.background[500]}>
      {isTab && (
        <I18Text tx="tabbar.pricing" role="heading" aria-level={1} size={24} weight="medium" style={styles.title} />
      )}
      {hasSteps ? <PricingSteps /> : <FailureView error={packages.error ?? methods.error} onRetry={retry} />}
    </Screen>
  );
}

/** Where learners from abroad choose and pay: a tab of some, a page of its own for others. */
export const PricingGlobalScreen = () => (
  <PricingProvider package={useParams('Pricing').package}>
    <Page />
  </PricingProvider>
);

const styles = StyleSheet.create({
  /** What scrolls away below it doesn't touch its letters. */
  title: { paddingHorizontal: SPACE.page, paddingTop: 16, paddingBottom: 8 },
});
