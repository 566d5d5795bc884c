/*
 * Turns a package's fields into short texts. The trial is known by its exact name; a discount of 0
 * gives no `saving`.
 */
import type { SubscriptionPackage } from '@/core/model/paymentRecords';
import { counted } from '@/core/text';

const TRIAL = 'Trial package Popular';

/** What a package says of itself. */
export const packageTexts = ({ name, time_amount, session_amount, discount }: SubscriptionPackage) => ({
  title: name === TRIAL ? 'Trial Lesson' : counted(time_amount, 'month'),
  lessons: counted(session_amount, 'lesson'),
  saving: discount ? `Save ${discount}%` : undefined,
});
