import { type ReactNode, useLayoutEffect, useMemo, useState, useSyncExternalStore } from 'react';

import type { Id } from '@/core/model/Id';
import { useSubscriptionPackages } from '@/core/queries/saleQueries';

import { useRetryOnReturn } from '../../sale/useRetryOnReturn';
import { Coupon } from './Coupon';
import { forSaleIn, packageById } from './packageChoice';
import { PaymentContext } from './usePaymentContext';

interface PaymentProviderProps {
  /** Stands in the coupon field at first. */
  voucher?: string;
  children: ReactNode;
}

export function PaymentProvider({ voucher, children }: PaymentProviderProps) {
  const sale = useSubscriptionPackages();
  useRetryOnReturn(sale);
  const { data, error, isFetching, refetch } = sale;
  const allPackages = useMemo(() => forSaleIn(data?.data ?? []), [data]);

  // By its id: what was fetched anew may have another price, and undoes no choice.
  const [selectedId, setSelectedId] = useState<Id>();
  const selectedPackage = packageById(allPackages, selectedId);
  const [field] = useState(() => new Coupon(voucher));
  const packageId = selectedPackage?.id;
  // Before the next package shows: it must not stand above what the code was worth for the last one.
  useLayoutEffect(() => field.choose(packageId), [field, packageId]);
  const coupon = useSyncExternalStore(field.state.subscribe, field.accepted, field.accepted);

  const payment = {
    allPackages,
    selectedPackage,
    setPackage: ({ id }: { id: Id }) => setSelectedId(id),
    onCheckCoupon: field.check,
    clearCoupon: () => field.type(),
    coupon,
    field,
    isLoading: !data && isFetching,
    error: !data && !isFetching ? error : undefined,
    retry: () => void refetch(),
  };
  return <PaymentContext value={payment}>{children}</PaymentContext>;
}
