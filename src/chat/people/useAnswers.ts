import type { FriendRow } from '@/core/model/socialRecords';
import type { Pages } from '@/core/paging/Pages';
import { fetchFriendsStatusAction } from '@/core/store/relationActions';
import { store } from '@/core/store/store';

import { useNews } from '../friends/useNews';

/** A request in the list may be answered or withdrawn while the learner looks: its buttons follow, its row stays. */
export function useAnswers(pages: Pages<FriendRow>): void {
  useNews(() => {
    const { rows, isLoaded } = pages.state.get();
    if (isLoaded) void store.dispatch(fetchFriendsStatusAction(rows.map(({ id }) => id)));
    else void pages.reload();
  });
}
