import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { Latest } from '@/core/Latest';
import { TopicScheduleRegistrationNextAction } from '@/core/model/enums';
import type { BookingMethodResult } from '@/core/model/paymentRecords';
import type { TopicItem } from '@/core/model/topicRecords';
import { $loading } from '@/core/notices';

const ONE_ON_ONE = 1;

export interface TrialChoice {
  topic?: TopicItem;
  moderatorId: number;
  /** Milliseconds. */
  startTime: number;
}

async function register({ topic, moderatorId, startTime }: TrialChoice): Promise<BookingMethodResult | undefined> {
  $loading.show();
  try {
    const reply = await api.topicRegistration.registerPlan({
      hash_tag_id: topic?.hash_tag_id ?? 0,
      start_time: startTime,
      moderator_id: moderatorId,
      topic_id: topic?.topic_id || topic?.id || 0,
    });
    return expectSuccess(reply).data;
  } finally {
    $loading.hide();
  }
}

/**
 * The service decides how a trial lesson is booked: at once, or only held until it is paid for. One decision at a time;
 * whatever the learner has left since books nothing and moves nothing.
 */
export class BookingDecision {
  private latest = new Latest();
  private isOpen = false;

  /** The learner has chosen otherwise, or has gone. */
  withdraw = (): void => {
    this.latest.withdraw();
    this.isOpen = false;
  };

  async make(choice: TrialChoice): Promise<BookingMethodResult | undefined> {
    if (this.isOpen) return undefined;
    this.isOpen = true;
    const isWanted = this.latest.ask();
    try {
      const { data } = expectSuccess(
        await api.topicRegistration.getPackageScheduleMod(ONE_ON_ONE, choice.moderatorId),
      );
      if (!isWanted()) return undefined;
      const isBookedNow = data?.next_action === TopicScheduleRegistrationNextAction.TRADITIONAL;
      const result = isBookedNow ? await register(choice) : data;
      return isWanted() ? result : undefined;
    } catch (error) {
      if (isWanted()) throw error;
      return undefined;
    } finally {
      if (isWanted()) this.isOpen = false;
    }
  }
}
