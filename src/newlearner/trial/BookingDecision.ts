import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { Latest } from '@/core/Latest';
import { TopicScheduleRegistrationNextAction } from '@/core/model/enums';
import type { BookingMethodResult } from '@/core/model/paymentRecords';
import type { TopicItem } from '@/core/model/topicRecords';
import { $loading } from '@/core/notices';
import { State } from '@/core/State';
import { write } from '@/core/write';

const ONE_ON_ONE = 1;
const { TRADITIONAL } = TopicScheduleRegistrationNextAction;

export interface TrialChoice {
  topic?: TopicItem;
  moderatorId: number;
}

interface TimedChoice extends TrialChoice {
  /** Milliseconds. */
  startTime: number;
}

const bookingOf = ({ topic, moderatorId }: TrialChoice) => ({
  hash_tag_id: topic?.hash_tag_id ?? 0,
  topic_id: topic?.topic_id || topic?.id || 0,
  moderator_id: moderatorId,
});

const registerPlan = write(api.topicRegistration.registerPlan, {
  // Sent again, because only the answer got lost, it would be refused: the lesson is there already.
  async find({ topic_id, start_time }) {
    const { data } = expectSuccess(await api.topicRegistration.list());
    const isBooked = data.some(({ id, start_at }) => start_at * 1000 === start_time && id === topic_id);
    return isBooked && { next_action: TRADITIONAL };
  },
});

const registerUntimed = write(api.topicRegistration.registerTrialVN, 'repeat');

async function register({ startTime, ...choice }: TimedChoice): Promise<BookingMethodResult | undefined> {
  $loading.show();
  try {
    return (await registerPlan({ ...bookingOf(choice), start_time: startTime })).data;
  } finally {
    $loading.hide();
  }
}

/**
 * What the service makes of the choice of a first lesson. One decision at a time; whatever the learner has left since
 * books nothing and moves nothing.
 */
export class BookingDecision {
  readonly isOpen = new State(false);
  private latest = new Latest();

  /** The learner has chosen otherwise, or has gone. */
  withdraw = (): void => {
    this.latest.withdraw();
    this.isOpen.set(false);
  };

  /** The lesson is booked at once, or only held until it is paid for. */
  make = (choice: TimedChoice): Promise<BookingMethodResult | undefined> =>
    this.decide(async (isWanted) => {
      const reply = await api.topicRegistration.getPackageScheduleMod(ONE_ON_ONE, choice.moderatorId);
      const { data } = expectSuccess(reply);
      const isBookedNow = data?.next_action === TRADITIONAL;
      return isBookedNow && isWanted() ? register(choice) : data;
    });

  /** The lesson waits for the team, who will agree on the time. */
  hold = async (choice: TrialChoice): Promise<boolean> =>
    (await this.decide(() => registerUntimed(bookingOf(choice)))) !== undefined;

  private async decide<Result>(ask: (isWanted: () => boolean) => Promise<Result>): Promise<Result | undefined> {
    if (this.isOpen.get()) return undefined;
    this.isOpen.set(true);
    const isWanted = this.latest.ask();
    try {
      const result = await ask(isWanted);
      return isWanted() ? result : undefined;
    } catch (error) {
      if (isWanted()) throw error;
      return undefined;
    } finally {
      if (isWanted()) this.isOpen.set(false);
    }
  }
}
