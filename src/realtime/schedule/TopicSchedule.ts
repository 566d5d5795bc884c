import type { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import type { RegisteredTopic } from '@/core/model/topicRecords';
import { Newest } from '@/core/Newest';
import { session } from '@/core/session/session';
import { State } from '@/core/State';

type ScheduleApi = Pick<(typeof api)['topicRegistration'], 'list'>;

/** The learner's booked lessons, one list for all screens, in the order of the service. */
export class TopicSchedule {
  readonly items = new State<readonly RegisteredTopic[]>([]);
  /** There has been a first answer, be it a failure. */
  readonly isAnswered = new State(false);
  /** Why the list that was asked for last has not come. */
  problem?: unknown;
  private service: ScheduleApi;
  private newest = new Newest();

  constructor(service: ScheduleApi) {
    this.service = service;
  }

  /**
   * Asks for the list anew, also while an answer is on its way: that one may not know what has changed since. Tells
   * whether there was one.
   */
  sync = async (): Promise<boolean> => {
    const counts = this.newest.ask();
    const { number } = session;
    try {
      const { data } = expectSuccess(await this.service.list());
      if (counts()) this.items.set(data);
      this.problem = undefined;
      return true;
    } catch (error) {
      console.warn('[SCHEDULE]', error);
      this.problem = error;
      return false;
    } finally {
      // The next learner's first answer is still to come.
      if (number === session.number) this.isAnswered.set(true);
    }
  };

  /** For the end of a session. An answer that is still on its way was for somebody else. */
  clear = (): void => {
    this.newest.withdraw();
    this.items.set([]);
    this.isAnswered.set(false);
  };
}
