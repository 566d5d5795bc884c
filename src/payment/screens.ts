/** They arrive together: a learner goes from one to the next. */

// From abroad: everything is chosen on one page.
export { PricingGlobalScreen } from './global/pricing/PricingGlobalScreen';
export { PricingThirdPartyScreen } from './page/PricingThirdPartyScreen';
export { ResultPricingGlobalScreen } from './global/result/ResultPricingGlobalScreen';

// In Vietnam: a package, then the way to pay.
export { PaymentInfoScreen } from './vietnam/packages/PaymentInfoScreen';
export { CheckoutScreen } from './vietnam/checkout/CheckoutScreen';
export { PaymentViaThirdPartyScreen } from './page/PaymentViaThirdPartyScreen';
export { PaymentBankInfoScreen } from './vietnam/checkout/PaymentBankInfoScreen';
export { PaymentResultScreen } from './vietnam/checkout/PaymentResultScreen';

// Everywhere: what became of it.
export { CoursePurchaseHistory } from './purchases/history/CoursePurchaseHistory';
export { PurchaseHistoryDetail } from './purchases/detail/PurchaseHistoryDetail';
