import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { $notifier } from '@/core/notices';
import { useParams } from '@/shell/router';

import { usePricingContext } from './usePricingContext';

/**
 * A voucher that leads to this page is applied at once, and only then: one that was removed stays away. A banner tells
 * what it is worth, since the checkout stands further down.
 */
export function useHandedCoupon(): void {
  const navigation = useNavigation();
  const { coupon } = useParams('Pricing');
  const { selectedPackage, setCoupon, onCheckCoupon } = usePricingContext();
  const isReady = selectedPackage !== undefined;
  const apply = useEffectEvent((code: string) => {
    navigation.setParams({ coupon: undefined } as never);
    setCoupon(code);
    onCheckCoupon(code).then((message) => message && $notifier.success(message), $notifier.errorMessage);
  });
  useEffect(() => {
    if (coupon && isReady) apply(coupon);
  }, [coupon, isReady]);
}
