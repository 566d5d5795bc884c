import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTimer1s } from '@/shell/timer/timer1s';
import { I18Text } from '@/ui';
import { INK } from '@/ui/theme';

import { countdownText } from './countdownText';

const seconds = () => Math.floor(Date.now() / 1000);

/** What is left until a moment, in seconds since the epoch. */
export function PackageExpiredCountdown({ expiredAt }: { expiredAt: number }) {
  const timer = useTimer1s();
  const [now, setNow] = useState(seconds);
  useEffect(() => timer.on(() => setNow(seconds())), [timer]);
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
