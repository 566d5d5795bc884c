/*
 * Lists the payment methods for Vietnam and for everywhere else. Each one pairs the info that
 * describes it with the step that follows an order, and both tables are filled through the same
 * helper.
 */
import { PaymentMethodType, PurchasedNextAction } from '../../src/core/model/enums.ts';
import type { PaymentMethodInfo } from '../../src/core/model/records.ts';

interface PaymentMethod {
  info: PaymentMethodInfo;
  /** What follows an order. */
  next: PurchasedNextAction;
}

const { FOLLOW_PAYMENT_URL, SHOW_BANK_INFO, SHOW_EWALLET_INFO, GET_PURCHASE_DETAIL } = PurchasedNextAction;

/**
 * The icon is a bare file name: 'momo' becomes /images/payment/momo.svg. The status is 1 unless a
 * row gives another, as only INSTALLMENT does.
 */
const method = (
  payment_method: PaymentMethodInfo['payment_method'],
  name: string,
  icon: string,
  next: PurchasedNextAction,
  status = 1,
): PaymentMethod => ({ info: { payment_method, name, icon: `/images/payment/${icon}.svg`, status }, next });

/**
 * Apart from MoMo, the names are also English texts in phrases.ts, so a new wording has to be
 * entered there too.
 */
export const VIETNAMESE_METHODS: PaymentMethod[] = [
  method(PaymentMethodType.BANK_TRANSFER, 'Bank transfer', 'bank', SHOW_BANK_INFO),
  method(PaymentMethodType.MOMO_TRANSFER, 'MoMo', 'momo', SHOW_EWALLET_INFO),
  method(PaymentMethodType.VISA, 'Credit card', 'card', FOLLOW_PAYMENT_URL),
  method(PaymentMethodType.ATM, 'Domestic card', 'domestic', FOLLOW_PAYMENT_URL),
  method(PaymentMethodType.COD, 'Cash at a shop', 'shop', GET_PURCHASE_DETAIL),
  method(PaymentMethodType.INSTALLMENT, 'Installments', 'installments', FOLLOW_PAYMENT_URL, 2),
];

/** The app follows nothing but a payment page here. The first two are also those that a trial lesson offers. */
export const GLOBAL_METHODS: PaymentMethod[] = [
  method(PaymentMethodType.STRIPE_CARD, 'Credit card', 'card', FOLLOW_PAYMENT_URL),
  method(PaymentMethodType.STRIPE_WALLET, 'Mobile wallet', 'wallet', FOLLOW_PAYMENT_URL),
];
