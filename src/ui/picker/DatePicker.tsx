import { type Ref, useState } from 'react';
import { StyleSheet } from 'react-native';

import { dayFormatDaily } from '@/core/dates/labels';
import { dayOf, dayText } from '@/core/dates/localDay';

import { MainButton } from '../button/MainButton';
import { SPACE } from '../layout/space';
import { BottomSheet, type BottomSheetRef, SheetHeader, useSheet } from '../sheet';
import { Calendar } from './Calendar';

interface DatePickerProps {
  ref: Ref<BottomSheetRef>;
  /** What the day is: stands above the calendar. */
  label: string;
  /** "yyyy-MM-dd": where it opens, each time anew. */
  value?: string | null;
  /** Gets a day of the same form once the learner confirms it. */
  onPick: (day: string) => void;
}

/** A sheet to choose a day that has been, however long ago. */
export function DatePicker({ ref, ...choice }: DatePickerProps) {
  const sheet = useSheet(ref);
  return (
    <BottomSheet ref={sheet} label={choice.label}>
      <DateChoice {...choice} close={() => sheet.current?.dismiss()} />
    </BottomSheet>
  );
}

function DateChoice({ label, value, onPick, close }: Omit<DatePickerProps, 'ref'> & { close: () => void }) {
  const [day, setDay] = useState(() => dayOf(value));
  const confirm = () => {
    if (day) onPick(dayText(day));
    close();
  };
  return (
    <>
      <SheetHeader text={day ? `${label}: ${dayFormatDaily(day)}` : label} onClose={close} />
      <Calendar value={day} onChange={setDay} />
      <MainButton tx="common.confirm" disabled={!day} onPress={confirm} style={styles.button} />
    </>
  );
}

const styles = StyleSheet.create({
  button: { margin: SPACE.page },
});
