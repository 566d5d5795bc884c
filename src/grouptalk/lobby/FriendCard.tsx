import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AddFriendBadge } from '@/chat';
import { EVENT_EMITTER } from '@/core/events';
import { EFriendStatus } from '@/core/model/enums';
import type { FriendRow } from '@/core/model/socialRecords';
import { Avatar, I18Text, Touch, useFocusKept } from '@/ui';
import { COLOR } from '@/ui/theme';

import { useLevelLabel } from '../useLevelLabel';

/** Somebody whom the learner could befriend. A press opens the profile. */
export const FriendCard = memo(function FriendCard({ item }: { item: FriendRow }) {
  const { id, name, avatar, status } = item;
  const level = useLevelLabel(item.level);
  useFocusKept();
  const open = () => EVENT_EMITTER.OPEN_MODAL_INFO_USER.emit(id);
  return (
    <Touch role="group" aria-label={name} onPress={open} style={styles.card}>
      <View>
        <Avatar uri={avatar} size={80} />
        {status !== EFriendStatus.PENDING && <AddFriendBadge userId={id} style={styles.corner} />}
      </View>
      <Touch role="link" onPress={open} style={styles.name}>
        <I18Text text={name} size="xs" weight="medium" align="center" numberOfLines={1} />
      </Touch>
      <I18Text text={level} size="xxs" align="center" numberOfLines={2} color={COLOR.gray[700]} />
    </Touch>
  );
});

const styles = StyleSheet.create({
  card: { width: 112, alignItems: 'center', gap: 4, padding: 8, borderRadius: 16 },
  corner: { position: 'absolute', end: -2, bottom: -2 },
  name: { maxWidth: '100%' },
});
