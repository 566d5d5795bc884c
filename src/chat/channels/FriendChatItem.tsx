import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ChatChannel } from '@/core/model/socialRecords';
import { truncateText } from '@/core/text';
import { $router } from '@/shell/router';
import { Avatar, I18Text, PictureRow } from '@/ui';
import { useIsWide } from '@/ui/layout/useIsWide';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { COLOR } from '@/ui/theme';

import { sentAt } from './sentAt';

export const PICTURE = 56;

/** One conversation: with whom, and what was said last. */
export const FriendChatItem = memo(function FriendChatItem({ item }: { item: ChatChannel }) {
  const { channel_id, channel_name, channel_avatar, online_status, last_message } = item;
  const isWide = useIsWide();
  const isZoomed = useIsZoomed();
  // None with a picture alone.
  const words = truncateText(last_message?.message ?? '', isWide ? 100 : 20);
  return (
    <PictureRow
      picture={
        <View>
          <Avatar uri={channel_avatar} size={PICTURE} />
          {online_status === 1 && <View role="img" aria-label="Online" style={styles.online} />}
        </View>
      }
      onPress={() => $router.push('ConversationScreen', { channel_id, channel_name, online_status })}
    >
      <I18Text text={channel_name} size="md" weight="bold" numberOfLines={1} />
      {last_message && (
        <View style={[styles.last, isZoomed && styles.stacked]}>
          {words !== '' && <I18Text text={words} color={COLOR.gray[700]} numberOfLines={1} style={styles.words} />}
          {words !== '' && !isWide && !isZoomed && <View style={styles.point} />}
          <I18Text
            text={sentAt(last_message.sent_at)}
            size="xs"
            color={COLOR.gray[700]}
            style={[styles.moment, isWide && styles.atEnd]}
          />
        </View>
      )}
    </PictureRow>
  );
});

const styles = StyleSheet.create({
  online: {
    position: 'absolute',
    end: 0,
    bottom: 0,
    width: 16,
    height: 16,
    borderWidth: 2,
    borderColor: COLOR.white,
    borderRadius: 8,
    backgroundColor: COLOR.green[500],
  },
  last: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  stacked: { flexDirection: 'column', alignItems: 'flex-start', gap: 2 },
  words: { flexShrink: 1 },
  moment: { flexShrink: 0 },
  atEnd: { marginStart: 'auto' },
  point: { width: 4, height: 4, borderRadius: 2, backgroundColor: COLOR.gray[400] },
});
