import { StyleSheet } from 'react-native';

import { useServiceTime } from '@/shell/timer/timer1s';
import { I18Text } from '@/ui';
import { INK } from '@/ui/theme';

import { countdownText } from './countdownText';

/** What is left until a moment, in seconds since the epoch. */
export function PackageExpiredCountdown({ expiredAt }: { expiredAt: number }) {
  const now = Math.floor(useServiceTime() / 1000);
  return (
    <I18Text
      text={countdownText(expiredAt - now)}
      role="timer"
      weight="medium"
      color={INK.blue}
      align="center"
      style={styles.digits}
    />
  );
}

const styles = StyleSheet.create({
  digits: { fontVariant: ['tabular-nums'] },
});
