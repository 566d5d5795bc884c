import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useState } from 'react';

import { api } from '@/core/api';
import { expectData, expectSuccess } from '@/core/http';
import type { Id } from '@/core/model/Id';
import { useStateOf } from '@/core/State';

import { Voucher } from '../../sale/Voucher';

async function previewWith(packageId: Id, code: string) {
  const { message } = expectSuccess(await api.payment.validateVoucher(packageId, code));
  return { message, preview: expectData(await api.payment.getPreviewPurchased(packageId, code)) };
}

/** The code that the purchase will name, and what it is worth for the chosen package. */
export function useVoucher(packageId: Id | undefined) {
  const [voucher] = useState(() => new Voucher(previewWith));
  // Before the next package shows: it must not stand beside the total of the last one.
  useLayoutEffect(() => voucher.choose(packageId), [voucher, packageId]);
  useFocusEffect(useCallback(() => voucher.forgetProblem, [voucher]));
  const { code, isBusy, found, problem } = useStateOf(voucher.state);
  return {
    onCheckCoupon: async (text?: string) => (await voucher.check(text))?.message,
    clearCoupon: () => voucher.type(),
    setCoupon: (text: string) => voucher.type(text),
    coupon: code,
    isChecking: isBusy,
    problem,
    preview: found?.preview,
  };
}
