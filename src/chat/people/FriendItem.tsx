import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { EFriendStatus } from '@/core/model/enums';
import type { FriendRow } from '@/core/model/socialRecords';
import { useAppLevel, useFriendStatsById } from '@/core/store/accessors';
import { $router } from '@/shell/router';
import { Avatar, I18Text, PictureRow, Touch } from '@/ui';
import { useIsWide } from '@/ui/layout/useIsWide';
import { COLOR } from '@/ui/theme';

import { FriendStatusButton } from '../friends/FriendStatusButton';
import { UnixTimestampConverter } from '../friends/UnixTimestampConverter';
import { levelText } from './levelText';

export const PICTURE = 72;

interface FriendItemProps {
  item: FriendRow;
  /** "request" for somebody who waits for an answer. */
  type: 'friend' | 'request';
}

/** Another learner, and what can be done about them; the row opens their page. */
export const FriendItem = memo(function FriendItem({ item, type }: FriendItemProps) {
  const { id, name, avatar, country, level, created_at = 0 } = item;
  const status = useFriendStatsById(id)?.status;
  const levelName = levelText(level, useAppLevel(level)?.topic_name);
  // Where there is room the names stay in front, and the rows low.
  const isWide = useIsWide();
  // Whoever has withdrawn a request is somebody like any other.
  const isStranger = status === EFriendStatus.NONE || status === EFriendStatus.PENDING;
  const place = isStranger ? 'friend' : type;
  const buttons = <FriendStatusButton item={item} type={place} style={!isWide && styles.below} />;
  const open = () => $router.push('FriendStatus', { friend: item });
  return (
    <PictureRow
      role="group"
      aria-label={name}
      onPress={open}
      picture={<Avatar uri={avatar} size={PICTURE} country={country} />}
      end={isWide && buttons}
    >
      <View style={[styles.head, !isWide && styles.apart]}>
        <Touch role="link" onPress={open} style={styles.name}>
          <I18Text text={name} size="md" weight="bold" numberOfLines={2} />
        </Touch>
        {type === 'request' && <UnixTimestampConverter time={created_at} />}
      </View>
      {levelName !== '' && <I18Text text={levelName} size="xs" color={COLOR.gray[700]} />}
      {status === EFriendStatus.PENDING && (
        <I18Text tx="profile.friends.friend_request_sent" size="xs" color={COLOR.gray[700]} />
      )}
      {!isWide && buttons}
    </PictureRow>
  );
});

const styles = StyleSheet.create({
  /** Below a long name, the time has a line for itself. */
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  apart: { justifyContent: 'space-between' },
  name: { flexShrink: 1 },
  below: { marginTop: 4 },
});
