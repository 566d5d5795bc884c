import { PurchasedNextAction } from '@/core/model/enums';
import type { PurchaseReply } from '@/core/model/paymentRecords';
import type { Destination } from '@/shell/router';

import { packageTime } from '../purchase/packageTime';

/** Where a purchase is paid, or where it says what has become of it. */
export function pageAfter(purchased: PurchaseReply, isGlobal: boolean): Destination {
  const { id, payment_url, package_info, next_action } = purchased;
  switch (next_action) {
    case PurchasedNextAction.FOLLOW_PAYMENT_URL: {
      const page = { id, payment_url, packageTime: packageTime(package_info) };
      return isGlobal ? ['PricingWebView', page] : ['PaymentWebView', page];
    }
    case PurchasedNextAction.SHOW_BANK_INFO:
    case PurchasedNextAction.SHOW_EWALLET_INFO:
      return ['PaymentBankInfo', { purchased }];
    default:
      return ['PurchaseDetail', { id }];
  }
}
