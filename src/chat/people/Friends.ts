import type { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { Latest } from '@/core/Latest';
import type { FriendRow } from '@/core/model/socialRecords';
import { Pages } from '@/core/paging/Pages';
import { State } from '@/core/State';

import { followList } from '../friends/friendship';
import { withCounts } from './withCounts';

/** What stands between the people: the titles of friends and of suggestions, and that there are no friends. */
interface Mark {
  id: 'friends' | 'nobody' | 'suitable';
}

export type ListedRow = FriendRow | Mark;

interface FriendsState {
  /** Whose results are shown. Empty: everybody. */
  term: string;
  shown: Pages<ListedRow>;
  isSearching: boolean;
}

/** Whoever stops typing for so long waits for an answer. */
const ASKS_AFTER_MS = 300;

/** All friends page by page, and after the last one those who might become some; or friends by their names. */
export class Friends {
  private relation: Pick<typeof api.relation, 'getFriend' | 'getFriendSuggest'>;
  private everybody = new Pages<ListedRow>(withCounts((next) => this.readEverybody(next)));
  readonly state = new State<FriendsState>({ term: '', shown: this.everybody, isSearching: false });
  private suggested: Promise<FriendRow[]> = Promise.resolve([]);
  private latest = new Latest();
  private pause?: ReturnType<typeof setTimeout>;

  constructor(relation: Pick<typeof api.relation, 'getFriend' | 'getFriendSuggest'>) {
    this.relation = relation;
  }

  refresh = (): Promise<void> => this.everybody.refresh();

  /** Keeps the place, in the results of a search too. */
  reload = async (): Promise<void> => {
    const { shown } = this.state.get();
    await Promise.all([this.everybody.reload(), shown !== this.everybody && shown.reload()]);
  };

  /** Ends with what was typed last, in whichever order the answers come. */
  search = (text: string, pause = ASKS_AFTER_MS): void => {
    this.endSearch();
    const term = text.trim();
    if (!term) return this.state.set({ term, shown: this.everybody, isSearching: false });
    const isWanted = this.latest.ask();
    this.pause = setTimeout(() => void this.find(term, isWanted), pause);
  };

  /** Waits for nothing but an answer that is on its way. */
  submit = (text: string): void => {
    if (!this.state.get().isSearching) this.search(text, 0);
  };

  clear = (): void => {
    this.search('');
    this.everybody.clear();
  };

  private endSearch(): void {
    clearTimeout(this.pause);
    this.latest.withdraw();
  }

  private async find(term: string, isWanted: () => boolean): Promise<void> {
    const shown = new Pages<ListedRow>((next) => this.readFriends(next, term));
    this.state.set({ ...this.state.get(), isSearching: true });
    await shown.refresh();
    if (isWanted()) this.state.set({ term, shown, isSearching: false });
  }

  private async readFriends(next?: string, term?: string) {
    const { data, ...reply } = await followList((from) => this.relation.getFriend(from, term))(next);
    const people: ListedRow[] = data ?? [];
    const isBeginning = !next && people.length > 0;
    return { ...reply, data: isBeginning ? [{ id: 'friends' } as const, ...people] : people };
  }

  private async readEverybody(next?: string) {
    if (!next) this.suggested = this.suggest(this.suggested);
    const { data, ...reply } = await this.readFriends(next);
    const friends: ListedRow[] = !next && data.length === 0 ? [{ id: 'nobody' }] : data;
    const others = reply.meta?.next ? [] : await this.suggested;
    return { ...reply, data: others.length > 0 ? [...friends, { id: 'suitable' } as const, ...others] : friends };
  }

  /** Friends don't wait for suggestions that can't be had. */
  private async suggest(before: Promise<FriendRow[]>): Promise<FriendRow[]> {
    try {
      return expectSuccess(await this.relation.getFriendSuggest()).data ?? [];
    } catch {
      return before;
    }
  }
}
