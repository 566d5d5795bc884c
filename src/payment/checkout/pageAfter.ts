import { PurchasedNextAction } from '@/core/model/enums';
import type { PurchaseReply } from '@/core/model/paymentRecords';
import type { Destination } from '@/shell/router';

import { paymentPage } from '../purchase/paymentPage';

/** Where a purchase is paid, or where it says what has become of it. */
export function pageAfter(purchased: PurchaseReply, isGlobal: boolean): Destination {
  switch (purchased.next_action) {
    case PurchasedNextAction.FOLLOW_PAYMENT_URL:
      return paymentPage(purchased, isGlobal);
    case PurchasedNextAction.SHOW_BANK_INFO:
    case PurchasedNextAction.SHOW_EWALLET_INFO:
      return ['PaymentBankInfo', { purchased }];
    default:
      return ['PurchaseDetail', { id: purchased.id }];
  }
}
