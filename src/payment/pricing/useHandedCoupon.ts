import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useParams } from '@/shell/router';

import { usePricingContext } from './PricingProvider';

/** A voucher that leads to this page is applied at once, and only then: one that was removed stays away. */
export function useHandedCoupon(): void {
  const navigation = useNavigation();
  const { coupon } = useParams('Pricing');
  const { applyCoupon } = usePricingContext();
  useEffect(() => {
    if (!coupon) return;
    navigation.setParams({ coupon: undefined } as never);
    applyCoupon(coupon);
  }, [coupon, navigation, applyCoupon]);
}
