import type { api } from '@/core/api';
import { expectSuccess, isSuccess } from '@/core/http';
import { Latest } from '@/core/Latest';
import type { NotificationStats } from '@/core/model/records';
import type { ChatSummary } from '@/core/model/socialRecords';
import { State } from '@/core/State';
import { write } from '@/core/write';
import type { PushMessage } from '@/platform/push/types';

import { LESSON_CALL } from '../push/lessonCall';
import { type PushNotice, pushNotice } from './pushNotice';

interface Counts {
  /** Names the learner's support conversation. */
  summary?: ChatSummary;
  notiStats: NotificationStats;
}

type CounterApi = Pick<(typeof api)['notification'], 'syncStats' | 'resetStats'> &
  Pick<(typeof api)['chat'], 'channelSummary'>;

const NOTHING: Counts = { notiStats: { unread_count: 0, unread_popup_count: 0 } };

/** The learner's support channel and unread notifications, and what pushes say while the app is open. */
export class ChatCounters {
  readonly counts = new State<Counts>(NOTHING);
  private api: CounterApi;
  private show: (notice: PushNotice) => void;
  private learnerId: number | undefined;
  private latestSummary = new Latest();
  private latestStats = new Latest();

  constructor(service: CounterApi, show: (notice: PushNotice) => void) {
    this.api = service;
    this.show = show;
  }

  /** Whose counters these are; nobody's after a sign-out. */
  follow(learnerId: number | undefined): void {
    if (learnerId === this.learnerId) return;
    this.clear();
    this.learnerId = learnerId;
    if (learnerId === undefined) return;
    void this.syncSummary();
    void this.syncNotiStats();
  }

  /** The learner comes back to the app. */
  refresh = (): void => {
    if (this.learnerId !== undefined) void this.syncNotiStats();
  };

  /** A failed fetch changes nothing. Gives back why it has failed. */
  syncSummary = async (): Promise<unknown> => {
    const isCurrent = this.latestSummary.ask();
    try {
      const { data: summary } = expectSuccess(await this.api.channelSummary());
      if (isCurrent()) this.counts.set({ ...this.counts.get(), summary });
      return undefined;
    } catch (error) {
      return error;
    }
  };

  syncNotiStats = async (): Promise<void> => {
    const isCurrent = this.latestStats.ask();
    const reply = await this.api.syncStats().catch(() => undefined);
    if (reply?.data && isSuccess(reply) && isCurrent()) this.setStats(reply.data);
  };

  /** The learner has seen the inbox. Raises when the service does not take it. */
  resetStats = async (): Promise<void> => {
    const isCurrent = this.latestStats.ask();
    await write(this.api.resetStats, 'tell')();
    if (isCurrent()) this.setStats(NOTHING.notiStats);
  };

  /** A push that arrives while the app is open. Calls ring by other means. */
  receive = (message: PushMessage): void => {
    if (this.learnerId === undefined) return;
    void this.syncNotiStats();
    const { data } = message;
    if (!data || data.action === LESSON_CALL) return;
    if ((data.show_in_app ?? '1') === '1') this.show(pushNotice(message));
  };

  clear = (): void => {
    this.learnerId = undefined;
    this.latestSummary.withdraw();
    this.latestStats.withdraw();
    this.counts.set(NOTHING);
  };

  private setStats(notiStats: NotificationStats): void {
    this.counts.set({ ...this.counts.get(), notiStats });
  }
}
