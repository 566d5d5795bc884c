/** They arrive together: a learner goes from one to the next. */
export { CheckoutScreen } from './checkout/CheckoutScreen';
export { PaymentBankInfoScreen } from './checkout/PaymentBankInfoScreen';
export { PaymentResultScreen } from './checkout/PaymentResultScreen';
export { PurchaseHistoryDetail } from './detail/PurchaseHistoryDetail';
export { CoursePurchaseHistory } from './history/CoursePurchaseHistory';
export { PaymentInfoScreen } from './packages/PaymentInfoScreen';
export { PaymentViaThirdPartyScreen } from './page/PaymentViaThirdPartyScreen';
export { PricingThirdPartyScreen } from './page/PricingThirdPartyScreen';
export { PricingGlobalScreen } from './pricing/PricingGlobalScreen';
export { ResultPricingGlobalScreen } from './result/ResultPricingGlobalScreen';
