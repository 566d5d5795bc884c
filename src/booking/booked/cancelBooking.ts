import { api } from '@/core/api';
import { errorCodeOf, expectSuccess, messageOf } from '@/core/http';
import { ERROR_CODE } from '@/core/model/errorCodes';
import { $notifier } from '@/core/notices';
import { $t } from '@/i18n';

/** Fails while the lesson is still booked. */
export async function cancelBooking(schedule_id: number): Promise<void> {
  try {
    const { message } = expectSuccess(await api.topicRegistration.cancelBooking({ schedule_id }));
    $notifier.success(message || $t('classHistory.status.bookingCanceled'));
  } catch (error) {
    // Cancelled already: the answer to an earlier try got lost, or another window was quicker.
    if (errorCodeOf(error) !== ERROR_CODE.CANCEL_NOT_EXIST_SCHEDULE_REGISTRATION) throw error;
    $notifier.alert(messageOf(error));
  }
}
