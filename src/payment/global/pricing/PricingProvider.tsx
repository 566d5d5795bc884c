import { type ReactNode, useState } from 'react';

import type { SubscriptionPackage } from '@/core/model/paymentRecords';

import { useRetryOnReturn } from '../../sale/useRetryOnReturn';
import { RenderViewPricing, TimePricing } from './enums';
import { useMethodChoice } from './useMethodChoice';
import { usePlanChoice } from './usePlanChoice';
import { PricingContext } from './usePricingContext';
import { useVoucher } from './useVoucher';

const { TEACHER, PLAN, PAYMENT_METHOD, CHECKOUT } = RenderViewPricing;

/** Nobody is asked for the time: all plans on sale have sessions of the same length. */
const renderViews = [TEACHER, PLAN, PAYMENT_METHOD, CHECKOUT];

interface PricingProviderProps {
  /** The plan that has led to this page. */
  package?: SubscriptionPackage;
  children: ReactNode;
}

export function PricingProvider({ package: wished, children }: PricingProviderProps) {
  const [time, setTime] = useState<TimePricing>(TimePricing.TWENTY_FIVE);
  const plan = usePlanChoice(wished);
  const method = useMethodChoice();
  const voucher = useVoucher(plan.selectedPackage?.id);
  useRetryOnReturn(plan.packages, method.methods);
  return (
    <PricingContext value={{ ...plan, ...method, ...voucher, time, setTime, renderViews }}>{children}</PricingContext>
  );
}
