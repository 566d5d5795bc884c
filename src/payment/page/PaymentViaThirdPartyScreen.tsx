import { useParams } from '@/shell/router';

import { PaymentPage } from './PaymentPage';

/** Pays a purchase, for learners in Vietnam. */
export function PaymentViaThirdPartyScreen() {
  const { id, payment_url } = useParams('PaymentWebView');
  return <PaymentPage url={payment_url} loadingTitle="Đang tải..." result={['PurchaseDetail', { id, event: true }]} />;
}
