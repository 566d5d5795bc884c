import { StyleSheet, View } from 'react-native';

import { clockText } from '@/core/dates/clockText';
import { useTranslation } from '@/i18n';
import { I18Text, Icon, type IconName, Picker } from '@/ui';
import { COLOR } from '@/ui/theme';

import { dayOf, movedTo, type Slots, timesBeside } from './slots';

interface SlotPickerProps {
  slots: Slots;
  /** In milliseconds. */
  time?: number;
  onPick: (time: number | undefined) => void;
}

/** A time and its day, each of which can be changed. */
export function SlotPicker({ slots, time, onPick }: SlotPickerProps) {
  const { t } = useTranslation();
  const day = time === undefined ? undefined : dayOf(time);
  const times = timesBeside(slots, time).map((value) => ({ value, label: clockText(value) }));
  const days = [...slots.keys()].map((value) => ({ value, label: value }));
  return (
    <View style={styles.row}>
      <Picker label={t('filterMod.time')} options={times} value={time} onPick={onPick} style={styles.picker}>
        <Value text={time === undefined ? t('filterMod.time') : clockText(time)} icon="clock" />
      </Picker>
      <Picker
        label={t('filterMod.date')}
        options={days}
        value={day}
        onPick={(picked) => onPick(movedTo(slots, picked, time))}
        style={styles.picker}
      >
        <Value text={day ?? t('filterMod.date')} icon="calendar2" />
      </Picker>
    </View>
  );
}

const Value = ({ text, icon }: { text: string; icon: IconName }) => (
  <>
    <I18Text text={text} style={styles.text} />
    <Icon icon={icon} size={20} />
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  picker: {
    flexBasis: 100,
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: COLOR.gray[300],
  },
  text: { flex: 1 },
});
