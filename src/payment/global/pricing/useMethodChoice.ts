import { useState } from 'react';

import type { PaymentMethodInfo } from '@/core/model/paymentRecords';
import { usePaymentMethods } from '@/core/queries/saleQueries';

/** The ways to pay, of which the first one will do. */
export function useMethodChoice() {
  const methods = usePaymentMethods();
  const paymentMethod = methods.data?.data ?? [];
  const [picked, setSelectedPaymentMethod] = useState<PaymentMethodInfo>();
  const selectedMethod =
    paymentMethod.find(({ payment_method }) => payment_method === picked?.payment_method) ?? paymentMethod[0];
  return { methods, paymentMethod, selectedMethod, setSelectedPaymentMethod };
}
