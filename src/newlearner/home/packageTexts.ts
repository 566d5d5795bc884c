import type { SubscriptionPackage } from '@/core/model/paymentRecords';

const TRIAL = 'Trial package Popular';

const counted = (count: number, one: string): string => `${count} ${count === 1 ? one : `${one}s`}`;

/** What a package says of itself. */
export const packageTexts = ({ name, time_amount, session_amount, discount }: SubscriptionPackage) => ({
  title: name === TRIAL ? 'Trial Lesson' : counted(time_amount, 'month'),
  lessons: counted(session_amount, 'lesson'),
  saving: discount ? `Save ${discount}%` : undefined,
});
