/** Whose plans are listed. */
export const TeacherPricing = { NATIVE: 0, FILIPINO: 1 } as const;
export type TeacherPricing = (typeof TeacherPricing)[keyof typeof TeacherPricing];

/** Minutes of a session. */
export const TimePricing = { TWENTY_FIVE: 25, FIFFTY: 50 } as const;
export type TimePricing = (typeof TimePricing)[keyof typeof TimePricing];

/** The steps that a pricing page can have. */
export const RenderViewPricing = {
  TIME: 'Time',
  TEACHER: 'Teacher',
  PLAN: 'Plan',
  PAYMENT_METHOD: 'Payment_method',
  CHECKOUT: 'Checkout',
} as const;
export type RenderViewPricing = (typeof RenderViewPricing)[keyof typeof RenderViewPricing];

/**
 * Names of plans, for whoever needs to tell them apart. No page does.
 * @public
 */
export const PackageName = { POPULAR: 'Popular', STANDARD: 'Standard' } as const;
