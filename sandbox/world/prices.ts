import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { PreviewPurchased } from '../../src/core/model/records.ts';
import { notFound, Refusal } from '../http/refusal.ts';
import { infoOf, planById, VOUCHERS } from '../library/packages.ts';

export function findPlan(id: number) {
  const plan = planById(id);
  if (!plan) throw notFound('This package is not on sale any more.', ERROR_CODE.PAYMENT_PACKAGE_IS_NOT_FOUND);
  return plan;
}

export function checkVoucher(code: string): number {
  const voucher = VOUCHERS[code.trim().toUpperCase()];
  if (!voucher) throw notFound('This voucher does not exist.', ERROR_CODE.PAYMENT_VOUCHER_CODE_NOT_EXISTS);
  if (voucher.expired) throw new Refusal('This voucher has expired.', ERROR_CODE.PAYMENT_VOUCHER_CODE_HAS_EXPIRED);
  return voucher.percent;
}

export function preview(planId: number, voucher: string): PreviewPurchased {
  const info = infoOf(findPlan(planId));
  if (!voucher) return { package_info: info, promotions: [], total_price: info.price };
  const amount = Math.round((info.price * checkVoucher(voucher)) / 100);
  const promotion = { code: voucher.trim().toUpperCase(), amount, currency: info.currency };
  return { package_info: info, promotions: [promotion], total_price: info.price - amount };
}
