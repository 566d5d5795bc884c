import { createContext, type ReactNode, useContext, useLayoutEffect, useMemo, useState } from 'react';

import type { Id } from '@/core/model/Id';
import type { SubscriptionPackage } from '@/core/model/paymentRecords';
import { useSubscriptionPackages } from '@/core/queries/saleQueries';

import { byTeacher } from '../sale/groups';
import { useRetryOnReturn } from '../sale/useRetryOnReturn';
import { Coupon } from './Coupon';
import { type AllPackages, packageById } from './packageChoice';

interface PaymentContext {
  allPackages: AllPackages;
  /** What is on sale could not be had. */
  hasFailed: boolean;
  isLoading: boolean;
  retry: () => void;
  selectedPackage?: SubscriptionPackage;
  setPackage: (item: SubscriptionPackage) => void;
  coupon: Coupon;
}

const ignore = (): void => undefined;

const Context = createContext<PaymentContext>({
  allPackages: byTeacher([]),
  hasFailed: false,
  isLoading: false,
  retry: ignore,
  setPackage: ignore,
  coupon: new Coupon(),
});

/** What the parts of the page share: the packages on sale, the chosen one, and the coupon for it. */
export const usePaymentContext = (): PaymentContext => useContext(Context);

/** It begins with a `voucher` in the coupon field. */
export function PaymentProvider({ voucher, children }: { voucher?: string; children: ReactNode }) {
  const sale = useSubscriptionPackages();
  useRetryOnReturn(sale);
  const { data, isFetching, refetch } = sale;
  const allPackages = useMemo(() => byTeacher(data?.data ?? []), [data]);

  // By its id: what was fetched anew may have another price, and undoes no choice.
  const [selectedId, setSelectedId] = useState<Id>();
  const selectedPackage = useMemo(() => packageById(allPackages, selectedId), [allPackages, selectedId]);
  const [coupon] = useState(() => new Coupon(voucher));
  const packageId = selectedPackage?.id;
  // Before the next package shows: it must not stand above what the code was worth for the last one.
  useLayoutEffect(() => coupon.choose(packageId), [coupon, packageId]);

  const value = useMemo(
    () => ({
      allPackages,
      hasFailed: !data && !isFetching,
      isLoading: !data && isFetching,
      retry: () => void refetch(),
      selectedPackage,
      setPackage: ({ id }: SubscriptionPackage) => setSelectedId(id),
      coupon,
    }),
    [allPackages, data, isFetching, refetch, selectedPackage, coupon],
  );
  return <Context value={value}>{children}</Context>;
}
