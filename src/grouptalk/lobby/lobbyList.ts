import { createSelector } from '@reduxjs/toolkit';

import type { RoomList } from '@/core/api/groupTalk';
import { expectSuccess } from '@/core/http';
import { Latest } from '@/core/Latest';
import { FilterTypeT } from '@/core/model/communityRoomEnums';
import { $notifier } from '@/core/notices';
import type { PagesState } from '@/core/paging/Pages';
import { session } from '@/core/session/session';
import { State } from '@/core/State';
import { getListRoomsAction } from '@/core/store/groupTalk/actions';
import { fetchFriendSuggestAction } from '@/core/store/relationActions';
import { type RootState, store } from '@/core/store/store';

import { entriesOf, type LobbyEntry } from './entriesOf';

const PAGE = 10;
/** As long as the tabs take to turn, the learner may think better of it. */
const TURN = 350;

type Progress = Pick<PagesState<LobbyEntry>, 'isRefreshing' | 'isLoadingMore' | 'failed'>;

const AT_REST: Progress = { isRefreshing: false, isLoadingMore: false, failed: undefined };
const NOT_HERE = { isLoaded: false, rows: [], hasMore: false };

const ofStore = <Key extends keyof RootState['groupTalk']>(key: Key) => ({ groupTalk }: RootState) => groupTalk[key];

const selectKept = createSelector(
  [ofStore('listRooms'), ofStore('filterType'), ofStore('listedFilter'), ofStore('metaNextListRooms')],
  (rooms, filter, listed, next) => {
    const isLoaded = filter === listed;
    return { filter, list: isLoaded ? { isLoaded, rows: entriesOf(rooms), hasMore: Boolean(next) } : NOT_HERE };
  },
);

/**
 * The lobby's rooms, as `PagedList` wants them. They lie in the store: events change them there, and the next visit
 * begins with the rooms and the filter of the last one.
 */
class LobbyList {
  readonly state = new State<PagesState<LobbyEntry>>({ ...NOT_HERE, ...AT_REST });
  /** What the tabs say. A new one counts at once, and its rooms are asked for when the tabs have turned. */
  readonly filter = new State<FilterTypeT>(FilterTypeT.ALL);
  private progress = AT_REST;
  private kept = selectKept(store.getState());
  private latest = new Latest();
  private turn?: ReturnType<typeof setTimeout>;

  constructor() {
    store.subscribe(() => {
      if (selectKept(store.getState()) !== this.kept) this.show();
    });
  }

  keyOf = ({ id = '' }: LobbyEntry): string => id;

  /** The first page, and other learners to befriend. */
  refresh = (): Promise<void> => {
    void store.dispatch(fetchFriendSuggestAction());
    return this.ask({}, { isRefreshing: true });
  };

  /** Without a word, and as many rooms as are listed: whoever comes back stays at the same one. */
  reload = (): Promise<void> => this.ask({ limit: Math.max(PAGE, store.getState().groupTalk.listRooms.length) });

  /** When the end comes near. */
  loadMore = async (): Promise<void> => {
    const { isRefreshing, isLoadingMore, hasMore } = this.state.get();
    if (!hasMore || isRefreshing || isLoadingMore) return;
    await this.ask({ after: store.getState().groupTalk.metaNextListRooms }, { isLoadingMore: true });
  };

  pick = (filter: FilterTypeT): void => {
    if (filter === this.filter.get()) return;
    clearTimeout(this.turn);
    this.latest.withdraw();
    this.filter.set(filter);
    this.show(AT_REST);
    this.turn = setTimeout(() => void this.ask({}), TURN);
  };

  /** The store forgets the rooms by itself. */
  clear = (): void => {
    clearTimeout(this.turn);
    this.latest.withdraw();
    this.filter.set(FilterTypeT.ALL);
    this.show(AT_REST);
  };

  private async ask(list: Omit<RoomList, 'filterType'>, progress: Partial<Progress> = {}): Promise<void> {
    clearTimeout(this.turn);
    const isCurrent = this.latest.ask();
    const { isLoaded } = this.state.get();
    this.show({ ...AT_REST, ...progress });
    try {
      const asked = store.dispatch(getListRoomsAction({ ...list, filterType: this.filter.get() }));
      expectSuccess(await asked.unwrap());
      if (isCurrent()) this.show(AT_REST);
    } catch (error) {
      if (!isCurrent()) return;
      this.show({ ...AT_REST, failed: list.after ? 'next' : 'first' });
      if (progress.isRefreshing && isLoaded) $notifier.errorMessage(error);
    }
  }

  private show(progress = this.progress): void {
    this.progress = progress;
    this.kept = selectKept(store.getState());
    // Rooms of the other tab would be wrong under this one.
    const list = this.kept.filter === this.filter.get() ? this.kept.list : NOT_HERE;
    this.state.set({ ...list, ...progress });
  }
}

export const lobbyList = new LobbyList();

session.onEnd(lobbyList.clear);
