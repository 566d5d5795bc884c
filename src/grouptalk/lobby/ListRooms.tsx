import { type ReactElement, useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useMQTT } from '@/realtime';
import { MessageView, PagedList, usePages } from '@/ui';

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

/** The rooms that one can enter, page by page. */
export function ListRooms({ header }: { header: ReactElement }) {
  const { onScroll } = useAnimatedRoomList();
  const pages = usePages(() => lobbyList, { reloadsOnReturn: true });
  const channel = useMQTT();
  const [watch] = useState(() => new RoomWatch(channel));
  useEffect(() => () => watch.end(), [watch]);
  const see = useCallback(
    (entries: readonly LobbyEntry[]) =>
      watch.see(entries.flatMap((entry) => ('custom' in entry || !entry.id ? [] : entry.id))),
    [watch],
  );
  return (
    <PagedList
      pages={pages}
      renderItem={row}
      ListHeaderComponent={header}
      skeleton={skeleton}
      more={<LoadingRoom />}
      empty={empty}
      hasRetry
      onScroll={onScroll}
      onRowsSeen={see}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  /** The last room isn't below the button that floats over the list. */
  list: { paddingBottom: 96 },
});
