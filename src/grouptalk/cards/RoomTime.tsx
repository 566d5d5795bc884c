import { StyleSheet, View } from 'react-native';

import type { GroupRoom } from '@/core/model/communityRoom';
import { RoomStatusT } from '@/core/model/communityRoomEnums';
import { I18Text } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

import { startText } from '../startText';
import { cardStyles } from './cardStyles';

/** When a room starts or has started, and whether it runs. */
export function RoomTime({ room }: { room: GroupRoom }) {
  const { status, reminderCounter } = room;
  const start = startText(room);
  return (
    <View style={cardStyles.head}>
      {start !== '' && <I18Text text={start} size="xs" color={COLOR.gray[700]} />}
      {status === RoomStatusT.RUNNING ? (
        <View style={styles.state}>
          <View style={styles.dot} />
          <I18Text text="Ongoing" size="xs" weight="medium" color={INK.green} />
        </View>
      ) : (
        reminderCounter > 0 && (
          <I18Text tx="roomTalk.reminderCounter" txOptions={{ count: reminderCounter }} size="xs" color={INK.blue} />
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  state: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: COLOR.green[500] },
});
