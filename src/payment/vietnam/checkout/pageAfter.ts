import { PaymentStatus, PurchasedNextAction } from '@/core/model/enums';
import type { PurchaseReply } from '@/core/model/paymentRecords';
import type { Destination } from '@/shell/router';

import { wayToPaymentPage } from '../../purchases/wayToPaymentPage';

const PAID: readonly PaymentStatus[] = [PaymentStatus.WAITING_FULFILLMENT, PaymentStatus.SUCCESS];

/**
 * Where a purchase is paid, or where it says what has become of it. After a lost answer it can be one that was paid
 * meanwhile: nobody should transfer that money again.
 */
export function pageAfter(purchased: PurchaseReply, isGlobal: boolean): Destination {
  if (PAID.includes(purchased.status)) return ['PurchaseDetail', { id: purchased.id }];
  switch (purchased.next_action) {
    case PurchasedNextAction.FOLLOW_PAYMENT_URL:
      return wayToPaymentPage(purchased, isGlobal);
    case PurchasedNextAction.SHOW_BANK_INFO:
    case PurchasedNextAction.SHOW_EWALLET_INFO:
      return ['PaymentBankInfo', { purchased }];
    default:
      return ['PurchaseDetail', { id: purchased.id }];
  }
}
