import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { GroupRoom } from '@/core/model/communityRoom';
import { useUserInfo } from '@/core/store/accessors';
import { useTimer1s } from '@/shell/timer/timer1s';

import { buttonOf } from './buttonOf';
import { JoinButton } from './JoinButton';
import { ReminderBell } from './ReminderBell';

/** What the learner can do with a room, as the service offers it. */
export function CardButtons({ room }: { room: GroupRoom }) {
  const userId = useUserInfo()?.id ?? -1;
  const [now, setNow] = useState(Date.now);
  const buttons = room.buttons.map((offered) => buttonOf(offered, room, userId, now));
  // Only the owner's "Join" changes with the time.
  const isEarly = buttons.includes('early');
  const timer = useTimer1s();
  useEffect(() => (isEarly ? timer.on(() => setNow(Date.now())) : undefined), [isEarly, timer]);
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
