import { dayFormat, hoursOf } from '@/core/dates/labels';

/** "09:00 - 09:25, Tomorrow", from Unix seconds; nothing as long as one of them is unknown. */
export const timeOf = ({ start_at = 0, end_at = 0 }: { start_at?: number; end_at?: number } = {}): string =>
  start_at && end_at ? `${hoursOf({ start_at, end_at })}, ${dayFormat(start_at * 1000)}` : '';
