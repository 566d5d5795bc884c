import { api } from '@/core/api';
import { $notifier } from '@/core/notices';
import { write } from '@/core/write';
import { $t } from '@/i18n';
import { topicSchedule } from '@/realtime';

const cancel = write(api.topicRegistration.cancelBooking, {
  // It can be gone already: the answer to an earlier try got lost, or another window was quicker.
  find: async ({ schedule_id }) =>
    (await topicSchedule.sync()) && topicSchedule.items.get().every((lesson) => lesson.schedule_id !== schedule_id),
});

/** Fails while the lesson is still booked. */
export async function cancelBooking(schedule_id: number): Promise<void> {
  const { message } = await cancel({ schedule_id });
  $notifier.success(message || $t('classHistory.status.bookingCanceled'));
}
