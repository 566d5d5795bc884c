/** How far a purchase has come. */
export const PaymentStatus = {
  WAITING_PAYMENT: 1,
  WAITING_FULFILLMENT: 2,
  SUCCESS: 3,
  FAILURE: 4,
  CANCELED: 5,
} as const;
export type PaymentStatus = (typeof PaymentStatus)[keyof typeof PaymentStatus];
