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
  const { selectedPackage, onCheckCoupon } = usePricingContext();
  const isReady = selectedPackage !== undefined;
  useEffect(() => {
    if (!coupon || !isReady) return;
    navigation.setParams({ coupon: undefined } as never);
    void onCheckCoupon(coupon).then((answer) => {
      if (answer?.problem) $notifier.error(answer.problem);
      else if (answer?.found?.message) $notifier.success(answer.found.message);
    });
  }, [coupon, isReady, navigation, onCheckCoupon]);
}
