import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { clockText } from '@/core/dates/clockText';
import { dayFormatDaily } from '@/core/dates/labels';
import { isToday } from '@/core/dates/today';
import { $t, useTranslation } from '@/i18n';
import { type BottomSheetRef, I18Text, Icon, type IconName, Touch } from '@/ui';
import { fieldFrame } from '@/ui/field/fieldFrame';
import { INK } from '@/ui/theme';

import { StartTimeSheet } from './StartTimeSheet';

interface ScheduleRowProps {
  /** Milliseconds. */
  startAt: number;
  onPick: (startAt: number) => void;
}

const dayText = (time: number): string => (isToday(time) ? $t('common.today') : dayFormatDaily(time));

/** When the room will start: a press on the day or the time changes both. */
export function ScheduleRow({ startAt, onPick }: ScheduleRowProps) {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  const box = (label: string, text: string, icon: IconName) => (
    <Touch
      role="button"
      aria-label={`${label}: ${text}`}
      onPress={() => sheet.current?.present()}
      style={[fieldFrame, styles.box]}
    >
      <I18Text text={text} size={17} style={styles.text} />
      <Icon icon={icon} size={20} color={INK.gray} />
    </Touch>
  );
  return (
    <View style={styles.group}>
      <I18Text tx="groupTalkTab.setTimeToStart" weight="medium" />
      <View style={styles.row}>
        {box(t('filterMod.date'), dayText(startAt), 'calendar2')}
        {box(t('filterMod.time'), clockText(startAt), 'clock')}
      </View>
      <StartTimeSheet ref={sheet} value={startAt} onPick={onPick} />
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  box: { flexGrow: 1, flexBasis: 120 },
  text: { flex: 1 },
});
