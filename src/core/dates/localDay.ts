import { format } from 'date-fns/format';

/** A day without a time, as the service writes it: "2001-09-30". It is the same day wherever the learner is. */
export const dayText = (day: Date): string => format(day, 'yyyy-MM-dd');

/** The day at its beginning on this device; nothing if the text tells no day. */
export function dayOf(text?: string | null): Date | undefined {
  const [year, month, day] = (text ?? '').slice(0, 10).split('-').map(Number);
  if (!year || !month || !day) return undefined;
  const date = new Date(year, month - 1, day);
  return date.getMonth() === month - 1 && date.getDate() === day ? date : undefined;
}
