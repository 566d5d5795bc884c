import { createContext, type ReactNode, useContext, useState } from 'react';

import type { SubscriptionPackage } from '@/core/model/paymentRecords';

import { useRetryOnReturn } from '../sale/useRetryOnReturn';
import { TimePricing } from './enums';
import { useMethodChoice } from './useMethodChoice';
import { usePlanChoice } from './usePlanChoice';
import { useVoucher } from './useVoucher';

function usePricing(wished: SubscriptionPackage | undefined) {
  const [time, setTime] = useState<TimePricing>(TimePricing.TWENTY_FIVE);
  const plan = usePlanChoice(wished);
  const method = useMethodChoice();
  const voucher = useVoucher(plan.selectedPackage?.id);
  useRetryOnReturn(plan.packages, method.methods);
  return { time, setTime, ...plan, ...method, voucher };
}

const Context = createContext<ReturnType<typeof usePricing> | undefined>(undefined);

interface PricingProviderProps {
  /** The plan that has led to this page. */
  package?: SubscriptionPackage;
  children: ReactNode;
}

/** What the steps of one pricing page share: what is on sale, and what the learner has chosen of it. */
export const PricingProvider = ({ package: wished, children }: PricingProviderProps) => (
  <Context value={usePricing(wished)}>{children}</Context>
);

export function usePricingContext() {
  const pricing = useContext(Context);
  if (!pricing) throw new Error('Prices are shown inside a PricingProvider.');
  return pricing;
}
