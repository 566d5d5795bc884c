import { StyleSheet, View } from 'react-native';

import type { GroupRoom } from '@/core/model/communityRoom';
import { Avatar, Chip, I18Text, Icon } from '@/ui';
import { INK } from '@/ui/theme';

import { startText } from '../startText';
import { useLevelLabel } from '../useLevelLabel';

/** When a room is, for whom, about what, and whose it is. */
export function RoomSummary({ room }: { room: GroupRoom }) {
  const level = useLevelLabel(room.recommendLevel);
  return (
    <>
      <View style={styles.head}>
        <Icon icon="calendar" size={20} color={INK.gray} />
        <I18Text text={startText(room)} size="xs" weight="medium" color={INK.gray} />
      </View>
      <View style={styles.topic}>
        {level !== '' && <Chip text={level} />}
        <I18Text text={room.topicTitle} role="heading" size="lg" weight="bold" />
      </View>
      <View style={styles.host}>
        <Avatar uri={room.ownerAvatar} size={50} />
        <I18Text text={`Host: ${room.ownerName}`} weight="medium" style={styles.name} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  topic: { gap: 8 },
  host: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
