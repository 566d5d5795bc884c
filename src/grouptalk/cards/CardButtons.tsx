import { StyleSheet, View } from 'react-native';

import type { GroupRoom } from '@/core/model/communityRoom';
import { useUserInfo } from '@/core/store/accessors';
import { useServiceTime } from '@/shell/timer/timer1s';

import { buttonOf } from './buttonOf';
import { JoinButton } from './JoinButton';
import { ReminderBell } from './ReminderBell';

/** What the learner can do with a room, as the service offers it. */
export function CardButtons({ room }: { room: GroupRoom }) {
  const userId = useUserInfo()?.id ?? -1;
  // Only the owner's "Join" changes with the time.
  const now = useServiceTime(room.ownerId === userId);
  const buttons = room.buttons.map((offered) => buttonOf(offered, room, userId, now));
  return (
    <View style={styles.buttons}>
      {buttons.map((button, place) =>
        button === 'bell' ? (
          <ReminderBell key={place} room={room} />
        ) : (
          <JoinButton key={place} room={room} isOwn={room.ownerId === userId} disabled={button === 'early'} />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1, marginStart: 'auto' },
});
