/** They arrive together: a learner goes from one to the next. */

// From abroad: everything is chosen on one page.
export { PricingGlobalScreen } from './pricing/PricingGlobalScreen';
export { PricingThirdPartyScreen } from './page/PricingThirdPartyScreen';
export { ResultPricingGlobalScreen } from './result/ResultPricingGlobalScreen';

// In Vietnam: a package, then the way to pay.
export { PaymentInfoScreen } from './packages/PaymentInfoScreen';
export { CheckoutScreen } from './checkout/CheckoutScreen';
export { PaymentViaThirdPartyScreen } from './page/PaymentViaThirdPartyScreen';
export { PaymentBankInfoScreen } from './checkout/PaymentBankInfoScreen';
export { PaymentResultScreen } from './checkout/PaymentResultScreen';

// Everywhere: what became of it.
export { CoursePurchaseHistory } from './history/CoursePurchaseHistory';
export { PurchaseHistoryDetail } from './detail/PurchaseHistoryDetail';
