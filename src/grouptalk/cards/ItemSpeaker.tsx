import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { GroupRoom } from '@/core/model/communityRoom';
import { Avatar, I18Text, Icon } from '@/ui';
import { COLOR } from '@/ui/theme';

import { stripOf } from './stripOf';

interface ItemSpeakerProps {
  item: Pick<GroupRoom, 'ownerId' | 'ownerName' | 'ownerAvatar'> & Parameters<typeof stripOf>[0];
  style?: StyleProp<ViewStyle>;
}

const SIZE = 35;

/** Who is in a room. If nobody is, its host. */
export const ItemSpeaker = memo(function ItemSpeaker({ item, style }: ItemSpeakerProps) {
  const { members, rest } = stripOf(item);
  if (members.length === 0) {
    return (
      <View style={[styles.host, style]}>
        <Avatar uri={item.ownerAvatar} size={SIZE} />
        <View style={styles.texts}>
          <I18Text text="Host" size="xxs" color={COLOR.gray[700]} />
          <I18Text text={item.ownerName} size="xs" weight="medium" numberOfLines={1} />
        </View>
      </View>
    );
  }
  const names = [...members.map(({ name }) => name), ...(rest ? [`+${rest.count}`] : [])].join(', ');
  return (
    <View role="img" aria-label={names} style={[styles.strip, style]}>
      {members.map(({ userId, avatar }, place) => {
        const isHost = userId === item.ownerId;
        const isAfterHost = members[place - 1]?.userId === item.ownerId;
        return (
          <View key={userId} style={[styles.member, place > 0 && !isAfterHost && styles.overlapping]}>
            <Avatar uri={avatar} size={SIZE} style={styles.ring} />
            {isHost && <Icon icon="iconHost" size={14} containerStyle={styles.badge} />}
            {isHost && members.length > 1 && <View style={styles.line} />}
          </View>
        );
      })}
      {rest && (
        <View style={[styles.member, styles.overlapping]}>
          <Avatar uri={rest.avatar} size={SIZE} style={styles.ring} />
          <View style={[styles.count, !rest.avatar && styles.plain]}>
            <I18Text text={`+${rest.count}`} size="xs" weight="bold" color={COLOR.white} />
          </View>
        </View>
      )}
    </View>
  );
});

const RING = 2;

const styles = StyleSheet.create({
  host: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flexShrink: 1 },
  strip: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  member: { flexDirection: 'row', alignItems: 'center' },
  overlapping: { marginStart: -15 - RING },
  ring: { borderWidth: RING, borderColor: COLOR.white, borderRadius: SIZE / 2 + RING, backgroundColor: COLOR.white },
  badge: { position: 'absolute', start: 0, bottom: 0 },
  line: { width: 1, height: 20, marginHorizontal: 6, backgroundColor: COLOR.gray[300] },
  count: {
    position: 'absolute',
    top: RING,
    start: RING,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(17, 24, 39, 0.7)',
  },
  plain: { backgroundColor: COLOR.gray[700] },
});
