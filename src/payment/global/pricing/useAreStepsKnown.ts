import { useIsWhole } from '@/ui';

import { usePricingContext } from './usePricingContext';

const WAITS_FOR_MS = 1000;

/** The plans on sale decide which steps there are. The ways to pay wait for them, but not for long. */
export function useAreStepsKnown(): boolean {
  const { allPackages, packages, paymentMethod, methods } = usePricingContext();
  const hasPlans = Object.values(allPackages).some((plans) => plans.length > 0);
  return useIsWhole({
    areIn: hasPlans || !packages.isFetching,
    areMissing: paymentMethod.length === 0 && methods.isFetching,
    atMost: WAITS_FOR_MS,
  });
}
