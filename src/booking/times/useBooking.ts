import { useRef, useState } from 'react';

import { timeOf } from '@/core/dates/labels';
import { $alert, $notifier } from '@/core/notices';
import { useTask } from '@/core/useTask';
import { $t } from '@/i18n';
import { usePermissionsGuard } from '@/realtime';

import type { BookableLesson } from './bookingOf';
import { bookLesson } from './bookLesson';

const NEWS_SHOWS_FOR_MS = 1500;
/** By then the confetti has fallen, or gone with its page. */
const CELEBRATED_AFTER_MS = 3500;

/** Books a lesson, once: later presses change nothing. */
export function useBooking(lesson: BookableLesson, tell: (error: unknown) => void) {
  const { checkNotificationPermission } = usePermissionsGuard();
  const [isBooked, setBooked] = useState(false);
  // The next press can come before the button has changed.
  const isDone = useRef(false);
  const { isBusy, run } = useTask(async (startTime: number) => {
    if (isDone.current) return;
    const { message = '', found, isEarlier } = await bookLesson(lesson, startTime);
    const news = found ? ([$t('book.youHaveBooked'), timeOf(found)] as const) : ([message, ''] as const);
    // Whoever overlooks it would press again, and pay for two.
    if (isEarlier) return $alert.show(...news);
    isDone.current = true;
    setBooked(true);
    $notifier.success(...news, NEWS_SHOWS_FOR_MS);
    // The learner will want to be reminded.
    setTimeout(() => void checkNotificationPermission().catch(() => undefined), CELEBRATED_AFTER_MS);
  }, tell);
  return { isBusy, isBooked, book: (startTime: number) => void run(startTime) };
}
