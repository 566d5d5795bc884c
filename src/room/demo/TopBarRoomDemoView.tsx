import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/i18n';
import { useClosePage } from '@/shell/router';
import { I18Text, Icon } from '@/ui';
import { COLOR } from '@/ui/theme';

import { countDown } from './countDown';

interface TopBarRoomDemoViewProps {
  /** Seconds that the demo lasts. */
  expiredIn: number;
}

/** The way out, and how much is left. */
export function TopBarRoomDemoView({ expiredIn }: TopBarRoomDemoViewProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top + 8 }]}>
      <Icon icon="back" color={COLOR.white} accessibilityLabel={t('common.back')} onPress={useClosePage()} />
      <TimerRoomDemoView expiredIn={expiredIn} />
      <View style={styles.balance} />
    </View>
  );
}

function TimerRoomDemoView({ expiredIn }: TopBarRoomDemoViewProps) {
  const [text, setText] = useState('');
  const close = useClosePage();
  useEffect(
    () => countDown(expiredIn, setText, close),
    // The way to close stays the same, though it is made anew.
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [expiredIn],
  );
  return (
    <View style={styles.timer}>
      <I18Text text={text} role="timer" weight="bold" align="center" color={COLOR.white} style={styles.time} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: 8,
    paddingHorizontal: 12,
    backgroundColor: COLOR.gray[900],
  },
  timer: { flex: 1, alignItems: 'center' },
  time: {
    minWidth: 76,
    minHeight: 36,
    lineHeight: 36,
    borderRadius: 18,
    fontVariant: ['tabular-nums'],
    backgroundColor: COLOR.gray[800],
  },
  balance: { width: 24 },
});
