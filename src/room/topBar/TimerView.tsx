import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { minutesText } from '@/core/dates/minutesText';
import { useAppConfiguration } from '@/core/store/accessors';
import { useRoom } from '@/realtime';
import { useServiceTime } from '@/shell/timer/timer1s';
import { I18Text } from '@/ui';
import { COLOR } from '@/ui/theme';

import { lessonMinutes } from '../search/lessonMinutes';
import { isEnding, secondsLeft } from './countdown';

/** The time that is left. It stands still before the teacher has come, and when the lesson is over. */
export function TimerView({ style }: { style?: StyleProp<ViewStyle> }) {
  const { room, currentState } = useRoom();
  const { ROOM_DURATION_MINUTES } = useAppConfiguration();
  const now = useServiceTime(currentState === 'joined');
  const seconds = room?.end_at ? secondsLeft(room.end_at, now) : lessonMinutes(ROOM_DURATION_MINUTES) * 60;
  return (
    <View role="timer" style={style}>
      <I18Text
        text={minutesText(seconds)}
        weight="bold"
        color={isEnding(seconds) ? COLOR.red[700] : undefined}
        style={styles.digits}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Each digit as wide as the others: the clock doesn't tremble.
  digits: { fontVariant: ['tabular-nums'] },
});
