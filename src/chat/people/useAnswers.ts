import { useEffect } from 'react';

import type { FriendRow } from '@/core/model/socialRecords';
import type { Pages } from '@/core/paging/Pages';
import { fetchFriendsStatusAction } from '@/core/store/relationActions';
import { store } from '@/core/store/store';
import { MQTTTopic, useMQTT } from '@/realtime';

/** A request in the list may be answered or withdrawn while the learner looks: its buttons follow, its row stays. */
export function useAnswers(pages: Pages<FriendRow>): void {
  const events = useMQTT();
  useEffect(
    () =>
      events.on(MQTTTopic.uiBlockChanged, () => {
        const ids = pages.state.get().rows.map(({ id }) => id);
        void store.dispatch(fetchFriendsStatusAction(ids));
      }),
    [events, pages],
  );
}
