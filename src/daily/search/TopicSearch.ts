import type { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import type { TopicItem } from '@/core/model/topicRecords';
import { Newest } from '@/core/Newest';
import { Pages } from '@/core/paging/Pages';
import { State } from '@/core/State';

/** What the service has for one text. */
interface Found {
  query: string;
  /** Over all pages. */
  count: number;
  /** The first page: the learner sees them while typing. */
  suggestions: readonly TopicItem[];
  pages: Pages<TopicItem>;
}

export interface SearchState {
  /** What was typed last. */
  query: string;
  /** An earlier text's, until there is an answer to this one. */
  found?: Found;
  isSearching: boolean;
  /** Why there is no answer. */
  error?: unknown;
  /** The learner has pressed the search key and not typed since. */
  wantsResults: boolean;
}

type Ask = (query: string, next?: string) => ReturnType<typeof api.topics.searchTopic>;

const NOTHING: SearchState = { query: '', isSearching: false, wantsResults: false };

/** Whoever stops typing for so long waits for an answer. */
const ASKS_AFTER_MS = 300;

/** Finds topics while the learner types. However the answers arrive, it ends with what was typed last. */
export class TopicSearch {
  readonly state = new State<SearchState>(NOTHING);
  private ask: Ask;
  private newest = new Newest();
  private lastAsked?: Pages<TopicItem>;
  private pause?: ReturnType<typeof setTimeout>;

  constructor(ask: Ask) {
    this.ask = ask;
  }

  type = (text: string): void => {
    clearTimeout(this.pause);
    if (text === '') return this.clear();
    this.pause = setTimeout(() => this.apply(text, false), ASKS_AFTER_MS);
  };

  /** The search key waits for nothing. */
  submit = (text: string): void => {
    clearTimeout(this.pause);
    this.apply(text, true);
  };

  /** Forgets everything, also what is still on its way. */
  clear = (): void => {
    clearTimeout(this.pause);
    this.withdraw();
    this.state.set(NOTHING);
  };

  search = async (): Promise<void> => {
    const { query } = this.state.get();
    let count = 0;
    const pages = new Pages(
      async (next) => {
        const { data, ...reply } = expectSuccess(await this.ask(query, next));
        count = data?.total_records ?? 0;
        return { ...reply, data: data?.topic_hashtags ?? [] };
      },
      // One topic can stand in several hashtags.
      { keyOf: ({ topic_hashtag_id }) => topic_hashtag_id },
    );
    const counts = this.newest.ask();
    this.lastAsked = pages;
    this.set({ isSearching: true, error: undefined });
    await pages.refresh();
    const { isLoaded, rows, error } = pages.state.get();
    if (isLoaded && counts()) this.set({ found: { query, count, suggestions: rows, pages } });
    if (pages === this.lastAsked) this.set({ isSearching: false, error });
  };

  private apply(query: string, wantsResults: boolean): void {
    if (query === '') return this.clear();
    const { query: before, found, error } = this.state.get();
    this.set({ query, wantsResults });
    if (found?.query === query) this.withdraw();
    else if (query !== before || error) void this.search();
  }

  private withdraw(): void {
    this.newest.withdraw();
    this.lastAsked = undefined;
    this.set({ isSearching: false, error: undefined });
  }

  private set(fields: Partial<SearchState>): void {
    this.state.set({ ...this.state.get(), ...fields });
  }
}
