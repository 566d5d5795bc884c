import { useParams } from '@/shell/router';

import { PaymentProvider } from './PaymentProvider';
import { UIPaymentInfo } from './UIPaymentInfo';

/** Where learners in Vietnam choose a package of sessions, with a coupon if they have one. */
export const PaymentInfoScreen = () => (
  <PaymentProvider voucher={useParams('Payment').voucher}>
    <UIPaymentInfo />
  </PaymentProvider>
);
