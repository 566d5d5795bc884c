/** Whose plans are listed. */
export const TeacherPricing = { NATIVE: 0, FILIPINO: 1 } as const;
export type TeacherPricing = (typeof TeacherPricing)[keyof typeof TeacherPricing];

/** Minutes of a session. */
export const TimePricing = { TWENTY_FIVE: 25, FIFFTY: 50 } as const;
export type TimePricing = (typeof TimePricing)[keyof typeof TimePricing];
