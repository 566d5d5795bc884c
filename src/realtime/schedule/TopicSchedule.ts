import type { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { Latest } from '@/core/Latest';
import type { RegisteredTopic } from '@/core/model/topicRecords';
import { State } from '@/core/State';

type ScheduleApi = Pick<(typeof api)['topicRegistration'], 'list'>;

/** The learner's booked lessons, one list for all screens, in the order of the service. */
export class TopicSchedule {
  readonly items = new State<readonly RegisteredTopic[]>([]);
  private service: ScheduleApi;
  private running?: Promise<void>;
  private latest = new Latest();

  constructor(service: ScheduleApi) {
    this.service = service;
  }

  /** Asks for the list anew. Several reasons to ask often come at once: one request answers them all. */
  sync = (): Promise<void> => (this.running ??= this.ask());

  /** For the end of a session. An answer that is still on its way was for somebody else. */
  clear = (): void => {
    this.latest.withdraw();
    this.running = undefined;
    this.items.set([]);
  };

  private async ask(): Promise<void> {
    const isCurrent = this.latest.ask();
    try {
      const { data } = expectSuccess(await this.service.list());
      if (isCurrent()) this.items.set(data);
    } catch (error) {
      console.warn('[SCHEDULE]', error);
    }
    if (isCurrent()) this.running = undefined;
  }
}
