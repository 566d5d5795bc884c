import { useFocusEffect } from '@react-navigation/native';
import { type ReactElement, useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { fetchFriendSuggestAction } from '@/core/store/relationActions';
import { store } from '@/core/store/store';
import { useMQTT } from '@/realtime';
import { MessageView, PagedList } from '@/ui';
import { useShare } from '@/ui/layout/useShare';

import { ItemListRooms } from '../cards/ItemListRooms';
import { LoadingRoom } from '../cards/LoadingRoom';
import { useAnimatedRoomList } from './AnimatedProvider';
import type { LobbyEntry } from './entriesOf';
import { FriendList } from './FriendList';
import { lobbyList } from './lobbyList';
import { RoomWatch } from './RoomWatch';

const row = ({ item }: { item: LobbyEntry }) => ('custom' in item ? <FriendList /> : <ItemListRooms item={item} />);

const skeleton = [0, 1, 2].map((place) => <LoadingRoom key={place} />);

const empty = (
  <>
    <MessageView icon="zeriRevAtCorner" tx="roomTalk.listRoomEmpty" />
    <FriendList />
  </>
);

/** Part of a tablet's width on each side of the rooms. It belongs to the list, so a finger there scrolls it, too. */
const BESIDE = '20%';

/** The rooms that one can enter, page by page. */
export function ListRooms({ header }: { header: ReactElement }) {
  const { onScroll } = useAnimatedRoomList();
  const paddingHorizontal = useShare(BESIDE, 0);
  useFocusEffect(useCallback(() => void lobbyList.reload(), []));
  useEffect(() => void store.dispatch(fetchFriendSuggestAction()), []);
  const channel = useMQTT();
  const [watch] = useState(() => new RoomWatch(channel));
  useEffect(() => () => watch.end(), [watch]);
  const see = useCallback(
    (entries: readonly LobbyEntry[]) => watch.see(entries.flatMap((entry) => ('custom' in entry ? [] : entry.id))),
    [watch],
  );
  return (
    <PagedList
      pages={lobbyList}
      renderItem={row}
      ListHeaderComponent={header}
      skeleton={skeleton}
      more={<LoadingRoom />}
      empty={empty}
      hasRetry
      hasWayOn
      onScroll={onScroll}
      onRowsSeen={see}
      contentContainerStyle={[styles.list, { paddingHorizontal }]}
    />
  );
}

const styles = StyleSheet.create({
  /** Lets the last room be scrolled clear of the button that floats over the list. */
  list: { paddingBottom: 72 },
});
