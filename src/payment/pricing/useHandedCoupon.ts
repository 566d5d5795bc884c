import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { $notifier } from '@/core/notices';
import { useParams } from '@/shell/router';

import { usePricingContext } from './PricingProvider';

/**
 * A voucher that leads to this page is applied at once, and only then: one that was removed stays away. A banner tells
 * what it is worth, since the checkout stands further down.
 */
export function useHandedCoupon(): void {
  const navigation = useNavigation();
  const { coupon } = useParams('Pricing');
  const { selectedPackage, voucher } = usePricingContext();
  const isReady = selectedPackage !== undefined;
  useEffect(() => {
    if (!coupon || !isReady) return;
    navigation.setParams({ coupon: undefined } as never);
    voucher.type(coupon);
    void voucher.apply().then(() => {
      const { found, problem } = voucher.state.get();
      if (problem) $notifier.error(problem);
      else if (found?.message) $notifier.success(found.message);
    });
  }, [coupon, isReady, navigation, voucher]);
}
