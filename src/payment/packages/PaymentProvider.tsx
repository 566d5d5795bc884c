import { createContext, type ReactNode, useContext, useLayoutEffect, useMemo, useState } from 'react';

import type { Id } from '@/core/model/Id';
import type { SubscriptionPackage } from '@/core/model/paymentRecords';
import { useSubscriptionPackages } from '@/core/queries/saleQueries';

import { byTeacher } from '../sale/groups';
import { useRetryOnReturn } from '../sale/useRetryOnReturn';
import { Coupon } from './Coupon';
import { packageById } from './packageChoice';

function usePayment(voucher: string | undefined) {
  const sale = useSubscriptionPackages();
  useRetryOnReturn(sale);
  const { data, isFetching, refetch } = sale;
  const allPackages = useMemo(() => byTeacher(data?.data ?? []), [data]);

  // By its id: what was fetched anew may have another price, and undoes no choice.
  const [selectedId, setSelectedId] = useState<Id>();
  const selectedPackage = packageById(allPackages, selectedId);
  const [coupon] = useState(() => new Coupon(voucher));
  const packageId = selectedPackage?.id;
  // Before the next package shows: it must not stand above what the code was worth for the last one.
  useLayoutEffect(() => coupon.choose(packageId), [coupon, packageId]);

  return {
    allPackages,
    /** What is on sale could not be had. */
    hasFailed: !data && !isFetching,
    isLoading: !data && isFetching,
    retry: () => void refetch(),
    selectedPackage,
    setPackage: ({ id }: SubscriptionPackage) => setSelectedId(id),
    coupon,
  };
}

const Context = createContext<ReturnType<typeof usePayment> | undefined>(undefined);

interface PaymentProviderProps {
  /** Stands in the coupon field at first. */
  voucher?: string;
  children: ReactNode;
}

/** What the parts of the page share: the packages on sale, the chosen one, and the coupon for it. */
export const PaymentProvider = ({ voucher, children }: PaymentProviderProps) => (
  <Context value={usePayment(voucher)}>{children}</Context>
);

export function usePaymentContext() {
  const payment = useContext(Context);
  if (!payment) throw new Error('Packages are shown inside a PaymentProvider.');
  return payment;
}
