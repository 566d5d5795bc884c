import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { dateFormat } from '@/core/dates/labels';
import { serviceClock } from '@/core/http';
import { useTranslation } from '@/i18n';
import { BottomSheet, type BottomSheetRef, I18Text, MainButton, useSheet } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { ChoiceGrid } from '@/ui/picker/ChoiceGrid';
import { INK } from '@/ui/theme';

import { clampedStart, startChoices, startSpan, startText } from './startTimes';

interface StartTimeSheetProps {
  ref: Ref<BottomSheetRef>;
  /** Milliseconds: where it opens, each time anew. */
  value: number;
  onPick: (time: number) => void;
}

/** A sheet to choose when a room starts: within a week, every five minutes. */
export function StartTimeSheet({ ref, ...choice }: StartTimeSheetProps) {
  const { t } = useTranslation();
  const sheet = useSheet(ref);
  return (
    <BottomSheet ref={sheet} label={t('groupTalkTab.setTimeToStart')}>
      <TimeChoice {...choice} close={() => sheet.current?.dismiss()} />
    </BottomSheet>
  );
}

const ROW = 44;

function TimeChoice({ value, onPick, close }: Omit<StartTimeSheetProps, 'ref'> & { close: () => void }) {
  const { t } = useTranslation();
  const columns = useIsZoomed() ? 2 : 4;
  const [span] = useState(() => startSpan(serviceClock.now()));
  const [time, setTime] = useState(() => clampedStart(span, value));
  const { days, hours, minutes } = startChoices(span, time);
  const grid = { rowHeight: ROW, takesFocus: false, onPick: (picked: Date) => setTime(+picked) };
  const confirm = () => {
    onPick(time);
    close();
  };
  const hour = t('global.hours', { count: 1 });
  const minute = t('global.minutes', { count: 1 });
  return (
    <View style={styles.page}>
      <I18Text
        text={`${dateFormat(time, 'EEEE dd/MM')}, ${startText(time)}`}
        size="lg"
        weight="medium"
        align="center"
        aria-live="polite"
      />
      <ChoiceGrid {...grid} label={t('filterMod.date')} choices={days} columns={columns} />
      <I18Text text={hour} size="xs" weight="medium" color={INK.gray} style={styles.title} />
      <ChoiceGrid {...grid} label={hour} choices={hours} columns={columns} />
      <I18Text text={minute} size="xs" weight="medium" color={INK.gray} style={styles.title} />
      <ChoiceGrid {...grid} label={minute} choices={minutes} columns={1.5 * columns} />
      <View style={styles.buttons}>
        <MainButton tx="common.cancel" look="quiet" onPress={close} style={styles.button} />
        <MainButton tx="common.confirm" onPress={confirm} style={styles.button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: 480, alignSelf: 'center', gap: 4, paddingHorizontal: SPACE.page, paddingBottom: 16 },
  title: { paddingTop: 8, paddingHorizontal: 8 },
  buttons: { flexDirection: 'row', gap: 12, paddingTop: 16 },
  button: { flex: 1, minWidth: 0 },
});
