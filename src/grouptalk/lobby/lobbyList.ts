import { createSelector } from '@reduxjs/toolkit';

import type { RoomList } from '@/core/api/groupTalk';
import { expectSuccess } from '@/core/http';
import { Latest } from '@/core/Latest';
import type { FilterTypeT } from '@/core/model/communityRoomEnums';
import { $notifier } from '@/core/notices';
import type { PagesState } from '@/core/paging/Pages';
import { session } from '@/core/session/session';
import { State } from '@/core/State';
import { getListRoomsAction } from '@/core/store/groupTalk/actions';
import { isRoom } from '@/core/store/groupTalk/state';
import { fetchFriendSuggestAction } from '@/core/store/relationActions';
import { type RootState, store } from '@/core/store/store';

import { entriesOf, type LobbyEntry } from './entriesOf';

const PAGE = 10;

type Progress = Pick<PagesState<LobbyEntry>, 'isRefreshing' | 'isLoadingMore' | 'failed' | 'error'>;

const IDLE: Progress = { isRefreshing: false, isLoadingMore: false, failed: undefined, error: undefined };
const NOT_LOADED = { isLoaded: false, rows: [], hasMore: false };

const ofStore =
  <Key extends keyof RootState['groupTalk']>(key: Key) =>
  ({ groupTalk }: RootState) =>
    groupTalk[key];

/** While the store still holds the rooms of the other tab, there are none to show. */
const selectList = createSelector(
  [ofStore('listRooms'), ofStore('filterType'), ofStore('listedFilter'), ofStore('metaNextListRooms')],
  (rooms, filter, listed, next) =>
    filter === listed ? { isLoaded: true, rows: entriesOf(rooms.filter(isRoom)), hasMore: Boolean(next) } : NOT_LOADED,
);

/**
 * The lobby's rooms, as `PagedList` wants them. They lie in the store: events change them there, and the next visit
 * begins with the rooms and the filter of the last one.
 */
class LobbyList {
  readonly state = new State<PagesState<LobbyEntry>>({ ...NOT_LOADED, ...IDLE });
  private progress = IDLE;
  private list = selectList(store.getState());
  private latest = new Latest();

  constructor() {
    store.subscribe(() => {
      if (selectList(store.getState()) !== this.list) this.show();
    });
  }

  keyOf = ({ id }: LobbyEntry): string => id;

  /** The first page, and other learners to befriend. */
  refresh = (): Promise<void> => {
    void store.dispatch(fetchFriendSuggestAction());
    return this.ask({}, { isRefreshing: true });
  };

  /** Unseen, and with as many rooms as are listed, so that the learner keeps their place. */
  reload = (): Promise<void> => this.ask({ limit: Math.max(PAGE, store.getState().groupTalk.listRooms.length) });

  /** The next page. */
  loadMore = async (): Promise<void> => {
    const { isRefreshing, isLoadingMore, hasMore } = this.state.get();
    if (!hasMore || isRefreshing || isLoadingMore) return;
    await this.ask({ after: store.getState().groupTalk.metaNextListRooms }, { isLoadingMore: true });
  };

  pick = (filter: FilterTypeT): void => {
    if (filter !== store.getState().groupTalk.filterType) void this.ask({ filterType: filter });
  };

  /** For the end of the session, with which the store forgets the rooms. */
  clear = (): void => {
    this.latest.withdraw();
    this.show(IDLE);
  };

  private async ask(list: RoomList, progress: Partial<Progress> = {}): Promise<void> {
    const isCurrent = this.latest.ask();
    const { isLoaded } = this.state.get();
    this.show({ ...IDLE, ...progress });
    try {
      const { filterType } = store.getState().groupTalk;
      expectSuccess(await store.dispatch(getListRoomsAction({ filterType, ...list })).unwrap());
      if (isCurrent()) this.show(IDLE);
    } catch (error) {
      if (!isCurrent()) return;
      this.show({ ...IDLE, failed: list.after ? 'next' : 'first', error });
      if (progress.isRefreshing && isLoaded) $notifier.errorMessage(error);
    }
  }

  private show(progress = this.progress): void {
    this.progress = progress;
    this.list = selectList(store.getState());
    this.state.set({ ...this.list, ...progress });
  }
}

export const lobbyList = new LobbyList();

session.onEnd(lobbyList.clear);
