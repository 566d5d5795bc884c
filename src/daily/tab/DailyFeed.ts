import type { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { Latest } from '@/core/Latest';
import { SourceUIBlock } from '@/core/model/enums';
import type { HashtagInfo, UIBlock } from '@/core/model/topicRecords';
import { Newest } from '@/core/Newest';
import { reuseParts } from '@/core/reuseParts';
import { State } from '@/core/State';

import { type DailyRow, rowsOf } from './rowsOf';

type FeedApi = Pick<(typeof api)['common'], 'getUiBlock'>;

interface FeedState {
  /** In the service's order. */
  dailyUIBlock: readonly UIBlock[];
  /** The tab is locked until the learner has reached a level. */
  isBlockAccess: boolean;
  /** A load that the learner sees is under way. */
  isFetching: boolean;
}

/** The hashtags at the foot of the tab: a row of topics for each, a few more whenever the learner gets there. */
interface FeedHashtags {
  specificHashtagsAll: readonly HashtagInfo[];
  /** Those that are on show. */
  specificHashtags: readonly HashtagInfo[];
}

/** Changes that follow each other this closely move the list once. */
const GATHERS_FOR_MS = 600;
const MORE_HASHTAGS = 2;

const EMPTY: FeedState = { dailyUIBlock: [], isBlockAccess: false, isFetching: false };

const folded = (all: readonly HashtagInfo[], count = 1): FeedHashtags => ({
  specificHashtagsAll: all,
  specificHashtags: all.slice(0, count),
});

/** What comes unchanged keeps its identity, so that only news are drawn. */
const put = <T>(state: State<T>, value: T): void => state.set(reuseParts(state.get(), value));

/** What the service composes the Topics tab of. While a load runs, and after one that failed, everything stays. */
export class DailyFeed {
  readonly state = new State(EMPTY);
  readonly rows = new State<readonly DailyRow[]>([]);
  readonly hashtags = new State(folded([]));
  /** Why the last load brought nothing. */
  readonly problem = new State<unknown>(undefined);
  private service: FeedApi;
  private syncBookings: () => Promise<unknown>;
  private newest = new Newest();
  private latest = new Latest();
  private fullLoads = 0;
  private gathering: ReturnType<typeof setTimeout> | undefined;

  constructor(service: FeedApi, syncBookings: () => Promise<unknown>) {
    this.service = service;
    this.syncBookings = syncBookings;
  }

  /** Whatever is not silent shows placeholders, and has the blocks fetch their lists anew. */
  load = async (isSilent: boolean): Promise<void> => {
    const counts = this.newest.ask();
    const isLatest = this.latest.ask();
    this.problem.set(undefined);
    if (!isSilent) this.countFullLoads(1);
    try {
      const { data } = expectSuccess(await this.service.getUiBlock(SourceUIBlock.PREMIUM));
      if (counts()) this.show(data);
    } catch (error) {
      console.warn('[DAILY]', error);
      if (isLatest()) this.problem.set(error);
    }
    if (!isSilent) this.countFullLoads(-1);
  };

  /** For whoever is back, has the network back or asks for it, after a load that failed. What shows already stays. */
  makeUp = (): void => {
    if (this.problem.get() !== undefined) void this.load(this.state.get().dailyUIBlock.length > 0);
  };

  /** For whoever comes near the foot of the list. */
  showMoreHashtags = (): void => {
    const { specificHashtagsAll: all, specificHashtags: shown } = this.hashtags.get();
    if (shown.length < all.length) this.hashtags.set(folded(all, shown.length + MORE_HASHTAGS));
  };

  /** For the end of a session. */
  clear = (): void => {
    this.newest.withdraw();
    this.latest.withdraw();
    this.problem.set(undefined);
    clearTimeout(this.gathering);
    this.change(EMPTY);
    this.rows.set([]);
    this.hashtags.set(folded([]));
  };

  private show(blocks: UIBlock[]): void {
    const has = (type: string) => blocks.some((block) => block.type === type);
    if (has('block_access')) return this.change({ isBlockAccess: true });
    if (has('registered_topics')) void this.syncBookings();

    const foot = blocks.find(({ type }) => type === 'specific_hashtags');
    put(this.hashtags, folded(foot?.specific_hashtags_config?.hashtags_info ?? []));

    const before = this.state.get().dailyUIBlock;
    this.change({ isBlockAccess: false, dailyUIBlock: blocks });
    if (this.state.get().dailyUIBlock === before) return;
    clearTimeout(this.gathering);
    this.gathering = setTimeout(() => put(this.rows, rowsOf(blocks)), GATHERS_FOR_MS);
  }

  private countFullLoads(by: number): void {
    this.fullLoads += by;
    this.change({ isFetching: this.fullLoads > 0 });
  }

  private change(part: Partial<FeedState>): void {
    put(this.state, { ...this.state.get(), ...part });
  }
}
