import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { GroupRoom } from '@/core/model/communityRoom';
import { useUserInfo } from '@/core/store/accessors';
import { useTimer1s } from '@/shell/timer/timer1s';

import { controlOf } from './controlOf';
import { JoinButton } from './JoinButton';
import { ReminderBell } from './ReminderBell';

/** What the learner can do with a room, as the service offers it. */
export function RoomControls({ room }: { room: GroupRoom }) {
  const userId = useUserInfo()?.id ?? -1;
  const [now, setNow] = useState(Date.now);
  const controls = room.buttons.map((button) => controlOf(button, room, userId, now));
  // The owner's "Join" opens by itself when the time has come.
  const isEarly = controls.includes('early');
  const timer = useTimer1s();
  useEffect(() => (isEarly ? timer.on(() => setNow(Date.now())) : undefined), [isEarly, timer]);
  return (
    <View style={styles.controls}>
      {controls.map((control, place) =>
        control === 'bell' ? (
          <ReminderBell key={place} room={room} />
        ) : (
          <JoinButton key={place} room={room} isOwn={room.ownerId === userId} disabled={control === 'early'} />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  controls: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1, marginStart: 'auto' },
});
