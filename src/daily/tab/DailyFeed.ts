import { replaceEqualDeep } from '@tanstack/react-query';

import type { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { SourceUIBlock } from '@/core/model/enums';
import type { HashtagInfo, UIBlock } from '@/core/model/topicRecords';
import { Newest } from '@/core/Newest';
import { State } from '@/core/State';

import { type DailyRow, rowsOf } from './rowsOf';
import type { Daily } from './useDaily';
import type { DailySpecificHashtags } from './useDailySpecificHashtag';

type FeedApi = Pick<(typeof api)['common'], 'getUiBlock'>;
type FeedState = Omit<Daily, 'onRefreshUIBlock'>;

/** Changes that follow each other this closely move the list once. */
const GATHERING = 600;
const MORE_HASHTAGS = 2;

const EMPTY: FeedState = { dailyUIBlock: [], isBlockAccess: false, isFetching: false };

const folded = (all: readonly HashtagInfo[], count = 1): DailySpecificHashtags => ({
  specificHashtagsAll: all,
  specificHashtags: all.slice(0, count),
});

/**
 * What the service composes the Topics tab of. While a load runs, and after one that failed, everything stays as it is;
 * what comes unchanged keeps its identity, so that only news are drawn.
 */
export class DailyFeed {
  readonly state = new State(EMPTY);
  readonly rows = new State<readonly DailyRow[]>([]);
  readonly hashtags = new State(folded([]));
  private service: FeedApi;
  private syncBookings: () => Promise<void>;
  private newest = new Newest();
  private fullLoads = 0;
  private hasFailed = false;
  private gathering: ReturnType<typeof setTimeout> | undefined;

  constructor(service: FeedApi, syncBookings: () => Promise<void>) {
    this.service = service;
    this.syncBookings = syncBookings;
  }

  /** Whatever is not silent shows placeholders, and has the blocks fetch their lists anew. */
  load = async (isSilent: boolean): Promise<void> => {
    const counts = this.newest.ask();
    if (!isSilent) this.countFullLoads(1);
    try {
      const { data } = expectSuccess(await this.service.getUiBlock(SourceUIBlock.PREMIUM));
      this.hasFailed = false;
      if (counts()) this.show(data);
    } catch (error) {
      this.hasFailed = true;
      console.warn('[DAILY]', error);
    }
    if (!isSilent) this.countFullLoads(-1);
  };

  /** For whoever is back, or has the network back, after a load that failed. What shows already stays. */
  makeUp = (): void => {
    if (this.hasFailed) void this.load(this.state.get().dailyUIBlock.length > 0);
  };

  /** For whoever comes near the foot of the list. */
  showMoreHashtags = (): void => {
    const { specificHashtagsAll: all, specificHashtags: shown } = this.hashtags.get();
    if (shown.length < all.length) this.hashtags.set(folded(all, shown.length + MORE_HASHTAGS));
  };

  /** For the end of a session. */
  clear = (): void => {
    this.newest.withdraw();
    clearTimeout(this.gathering);
    this.change(EMPTY);
    this.rows.set([]);
    this.hashtags.set(folded([]));
  };

  private show(blocks: UIBlock[]): void {
    const has = (type: string) => blocks.some((block) => block.type === type);
    if (has('block_access')) return this.change({ isBlockAccess: true });
    if (has('registered_topics')) void this.syncBookings();

    const before = this.state.get().dailyUIBlock;
    const dailyUIBlock = replaceEqualDeep(before, blocks);
    const footer = dailyUIBlock.find(({ type }) => type === 'specific_hashtags');
    const hashtags = folded(footer?.specific_hashtags_config?.hashtags_info ?? []);
    this.hashtags.set(replaceEqualDeep(this.hashtags.get(), hashtags));
    this.change({ isBlockAccess: false, dailyUIBlock });
    if (dailyUIBlock === before) return;
    const list = () => this.rows.set(replaceEqualDeep(this.rows.get(), rowsOf(dailyUIBlock)));
    clearTimeout(this.gathering);
    this.gathering = setTimeout(list, GATHERING);
  }

  private countFullLoads(by: number): void {
    this.fullLoads += by;
    this.change({ isFetching: this.fullLoads > 0 });
  }

  private change(part: Partial<FeedState>): void {
    this.state.set(replaceEqualDeep(this.state.get(), { ...this.state.get(), ...part }));
  }
}
