import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';

import { api } from '@/core/api';
import { expectData, expectSuccess } from '@/core/http';
import type { Id } from '@/core/model/Id';
import { useStateOf } from '@/core/State';

import { VoucherCheck } from '../sale/VoucherCheck';

async function previewWith(packageId: Id, code: string) {
  const { message } = expectSuccess(await api.payment.validateVoucher(packageId, code));
  return { message, preview: expectData(await api.payment.getPreviewPurchased(packageId, code)) };
}

/** The code that the purchase will name, and what it is worth for the chosen package. */
export function useVoucher(packageId: Id | undefined) {
  const [coupon, setCoupon] = useState('');
  const [check] = useState(() => new VoucherCheck(previewWith));
  const { isBusy, answer } = useStateOf(check.state);

  const latest = useRef(coupon);
  useEffect(() => {
    latest.current = coupon;
  });
  // Before the next package shows: it must not stand beside the total of the last one.
  useLayoutEffect(() => void check.ask(packageId, latest.current), [check, packageId]);

  const forgetProblem = useCallback(() => {
    if (check.state.get().answer?.problem) check.state.set({ isBusy: false });
  }, [check]);
  useFocusEffect(useCallback(() => forgetProblem, [forgetProblem]));

  return {
    coupon,
    isChecking: isBusy,
    /** Why the code can't be used. */
    problem: answer?.problem,
    /** The purchase with the voucher, once that holds. */
    preview: answer?.found?.preview,
    setCoupon: (code: string) => {
      setCoupon(code);
      check.change(packageId, code);
    },
    /** Gives what the service says of the code. */
    onCheckCoupon: useCallback(
      async (code: string) => {
        setCoupon(code);
        await check.ask(packageId, code);
        return check.state.get().answer;
      },
      [check, packageId],
    ),
  };
}
