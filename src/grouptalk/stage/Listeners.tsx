import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { GroupMember } from '@/core/model/communityRoom';
import { useAppSelector } from '@/core/store/store';
import { LongList, MessageView, SheetHeader } from '@/ui';

import { openMember } from '../members/openMember';
import { useGroupTalkSelectors } from '../roles';
import { ListenerItem } from './ListenerItem';

/** Width that a listener needs. */
const ITEM = 80;

export function Listeners({ onClose }: { onClose: () => void }) {
  const [width, setWidth] = useState(0);
  const { ownerId } = useGroupTalkSelectors();
  const audiences = useAppSelector(({ groupTalk }) => groupTalk.audiences);
  // The owner is the host, also where the service lists them among those who listen.
  const listeners = audiences.filter(({ userId }) => userId !== ownerId);
  const open = (member: GroupMember) => {
    onClose();
    openMember(member);
  };
  return (
    <>
      <SheetHeader icon="iconListenner" text={`Listenner (${listeners.length})`} onClose={onClose} />
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.page}>
        {listeners.length === 0 && <MessageView icon="zeriRevAtCorner" />}
        {listeners.length > 0 && width > 0 && (
          <LongList
            data={listeners}
            numColumns={Math.max(1, Math.floor(width / ITEM))}
            keyExtractor={({ userId }) => String(userId)}
            renderItem={({ item }) => <ListenerItem member={item} onPress={open} />}
            contentContainerStyle={styles.list}
          />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, minHeight: 0 },
  list: { paddingVertical: 12, paddingHorizontal: 8 },
});
