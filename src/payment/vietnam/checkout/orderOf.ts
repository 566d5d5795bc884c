import type { PaymentMethodInfo, PreviewPurchased } from '@/core/model/paymentRecords';

/** What is bought: one purchase takes one voucher. */
export const orderOf = (
  { package_info, promotions }: PreviewPurchased,
  { payment_method }: Pick<PaymentMethodInfo, 'payment_method'>,
) => ({ package_id: package_info.id, payment_method, voucher_code: promotions[0]?.code });
