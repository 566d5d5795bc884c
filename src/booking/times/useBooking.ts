import { useRef, useState } from 'react';

import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { $notifier } from '@/core/notices';
import { useTask } from '@/core/useTask';
import { usePermissionsGuard } from '@/realtime';

import { bookingOf, type BookableLesson } from './bookingOf';

const READ = 1500;

/** Books a lesson, once: later presses change nothing. */
export function useBooking(lesson: BookableLesson, tell: (error: unknown) => void) {
  const { checkNotificationPermission } = usePermissionsGuard();
  const [isBooked, setBooked] = useState(false);
  // The next press can come before the button has changed.
  const isDone = useRef(false);
  const { isBusy, run } = useTask(async (startTime: number) => {
    if (isDone.current) return;
    const { message } = expectSuccess(await api.topicRegistration.register(bookingOf(lesson, startTime)));
    isDone.current = true;
    setBooked(true);
    $notifier.success(message ?? '', '', READ);
    // The learner will want to be reminded.
    checkNotificationPermission().catch(() => undefined);
  }, tell);
  return { isBusy, isBooked, book: (startTime: number) => void run(startTime) };
}
