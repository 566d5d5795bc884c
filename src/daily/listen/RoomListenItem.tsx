import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { DailyFavouriteModButton } from '@/booking';
import { AddFriendBadge } from '@/chat';
import type { TopicRecording } from '@/core/model/afterLessonRecords';
import { $router } from '@/shell/router';
import { TrackingEvents, TrackingService } from '@/shell/tracking';
import { Avatar, I18Text, Icon, PillButton, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

interface RoomListenItemProps {
  item: TopicRecording;
  isLearnedByMe: boolean;
  onPressInfoMod: (item: TopicRecording) => void;
  onPressInfoUser: (item: TopicRecording) => void;
  /** Closes the sheet, before the lesson is heard. */
  onClose: () => void;
}

const name = { size: 'xs', weight: 'medium', align: 'center', numberOfLines: 2 } as const;

/** A recorded lesson: its teacher, its learner, and the way to hear it. */
export const RoomListenItem = memo(function RoomListenItem({
  item,
  isLearnedByMe,
  onPressInfoMod,
  onPressInfoUser,
  onClose,
}: RoomListenItemProps) {
  const openTeacher = () => onPressInfoMod(item);
  const openLearner = () => onPressInfoUser(item);
  const listen = () => {
    onClose();
    void TrackingService.marketing(TrackingEvents.Engage_listen_click_Demo);
    $router.push('RoomHistoryScreen', { historyId: item.user_history_id });
  };
  return (
    <View style={[styles.row, isLearnedByMe && styles.own]}>
      <View style={styles.person}>
        <View>
          <Avatar uri={item.moderator_avatar} size={64} label={item.moderator_name} onPress={openTeacher} />
          <DailyFavouriteModButton modID={item.moderator_id} style={styles.corner} />
        </View>
        <View style={styles.name}>
          <I18Text {...name} text={item.moderator_name} style={styles.text} />
          <Icon icon="shield" size={16} />
        </View>
      </View>
      <Touch role="group" onPress={openLearner} style={styles.person}>
        <View>
          <Avatar uri={item.user_avatar} size={64} label={item.username} onPress={openLearner} />
          {!isLearnedByMe && <AddFriendBadge userId={item.user_id} style={styles.corner} />}
        </View>
        <I18Text {...name} text={item.username} />
      </Touch>
      <PillButton tx="common.listen" onPress={listen} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: 12,
    marginBottom: SPACE.cards,
    borderRadius: 16,
    padding: 12,
    backgroundColor: COLOR.gray[100],
  },
  own: { backgroundColor: COLOR.primary[100] },
  person: { flex: 1, alignSelf: 'stretch', alignItems: 'center', gap: 8 },
  corner: { position: 'absolute', end: -8, bottom: -6 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' },
  text: { flexShrink: 1, minWidth: 0 },
});
