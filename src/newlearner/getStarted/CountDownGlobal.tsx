import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { twoDigits } from '@/core/text/twoDigits';
import { useServiceTime, useTimer1s } from '@/shell/timer/timer1s';
import { I18Text, Icon } from '@/ui';
import { COLOR } from '@/ui/theme';

interface CountDownGlobalProps {
  /** Unix seconds; 0 while they are not known. */
  expiredAt: number;
  /** Called every second once no time is left. */
  handleExpired?: () => void;
}

/** Minutes and seconds that run down. */
export function CountDownGlobal({ expiredAt, handleExpired }: CountDownGlobalProps) {
  const timer = useTimer1s();
  const left = Math.max(0, expiredAt - Math.floor(useServiceTime() / 1000));
  const isOver = left === 0;
  useEffect(() => (isOver && handleExpired ? timer.on(handleExpired) : undefined), [timer, isOver, handleExpired]);
  const text = expiredAt ? `${twoDigits((left / 60) % 60)} : ${twoDigits(left % 60)}` : '-- : --';
  return (
    <View role="timer" style={styles.pill}>
      <Icon icon="iconGlobalClock" size={24} />
      <I18Text text={text} size="lg" weight="bold" style={styles.digits} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 24,
    backgroundColor: COLOR.primary[100],
  },
  digits: { fontVariant: ['tabular-nums'] },
});
