import { PaymentStatus } from '@/core/model/enums';
import type { TranslationKey } from '@/i18n';
import type { IconName } from '@/ui';
import { COLOR } from '@/ui/theme';

interface StatusLook {
  /** In a list. */
  tx: TranslationKey;
  color: string;
  icon: IconName;
  /** Above the purchase itself. */
  title: TranslationKey;
  /** Of the circle there, where it isn't the list's. */
  fill?: string;
}

const LOOKS: Record<PaymentStatus, StatusLook> = {
  [PaymentStatus.WAITING_PAYMENT]: {
    tx: 'profile.purchasehistory.waiting_payment',
    color: COLOR.yellow,
    icon: 'timecirle',
    title: 'profile.purchasehistory.waiting_payment',
  },
  [PaymentStatus.WAITING_FULFILLMENT]: {
    tx: 'profile.purchasehistory.waiting_fulfillment',
    color: COLOR.blue,
    icon: 'timecirle',
    title: 'profile.purchasehistory.waiting_fulfillment',
  },
  [PaymentStatus.SUCCESS]: {
    tx: 'profile.purchasehistory.success',
    color: COLOR.green[500],
    icon: 'selectdetail',
    title: 'profile.purchasehistory.payment_purchase_success',
  },
  [PaymentStatus.FAILURE]: {
    tx: 'profile.purchasehistory.failure',
    color: COLOR.red[600],
    icon: 'canceldetail',
    title: 'profile.purchasehistory.payment_failed',
  },
  [PaymentStatus.CANCELED]: {
    tx: 'profile.purchasehistory.cancel',
    color: COLOR.gray[600],
    icon: 'canceldetail',
    title: 'profile.purchasehistory.payment_cancelled',
    fill: COLOR.gray[500],
  },
};

/** How a purchase's status is told; a status that nobody knows is not. */
export const statusLook = (status: number | undefined): StatusLook | undefined => LOOKS[status as PaymentStatus];
