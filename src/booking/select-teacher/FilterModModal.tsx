import { type Ref, type RefObject, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api';
import { expectSuccess, messageOf } from '@/core/http';
import { $alert } from '@/core/notices';
import { useTask } from '@/core/useTask';
import { BottomSheet, type BottomSheetRef, Divider, I18Text, MainButton, SheetHeader, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { INK } from '@/ui/theme';

import type { TeacherType } from './AvailableTeachers';
import { SlotPicker } from './SlotPicker';
import { type Slots, slotsOf } from './slots';
import { TypePicker } from './TypePicker';

type FilterModRef = Pick<BottomSheetRef, 'present'>;

/** For the screen whose teachers it narrows. */
export const useFilterModRef = (): RefObject<FilterModRef | null> => useRef<FilterModRef>(null);

interface FilterModModalProps {
  ref: Ref<FilterModRef>;
  /** Without a time and a type it asks for everybody. */
  onFetch: (time?: number, type?: TeacherType) => Promise<void>;
}

/** Asks when the learner has time, and for which kind of teacher. It keeps the answers as long as its screen stands. */
export function FilterModModal({ ref, onFetch }: FilterModModalProps) {
  const sheet = useRef<BottomSheetRef>(null);
  const [slots, setSlots] = useState<Slots>(new Map());
  const [time, setTime] = useState<number>();
  const [type, setType] = useState<TeacherType>('all');
  /** Pickers keep what was searched in them, but not beyond a new start. */
  const [round, setRound] = useState(0);
  const load = () =>
    void api.topicRegistration
      .bookingTimes()
      .then(expectSuccess)
      .then(({ data }) => setSlots(slotsOf(data)))
      // The kind of teacher can still be chosen.
      .catch((error: unknown) => console.warn('[TEACHERS]', error));
  useEffect(load, []);

  const close = () => sheet.current?.dismiss();
  useImperativeHandle(ref, () => ({
    present() {
      if (slots.size === 0) load();
      sheet.current?.present();
    },
  }));

  const confirm = useTask(
    () => onFetch(time, type).finally(close),
    (error) => $alert.show('Error', messageOf(error)),
  );
  const clear = () => {
    setRound(round + 1);
    setTime(undefined);
    setType('all');
    onFetch().catch((error: unknown) => console.warn('[TEACHERS]', error));
  };
  return (
    <BottomSheet ref={sheet}>
      <SheetHeader tx="filterMod.title" onClose={close} />
      <View style={styles.body}>
        <I18Text tx="filterMod.schedule" weight="medium" />
        <SlotPicker key={round} slots={slots} time={time} onPick={setTime} />
        <I18Text tx="filterMod.teacher" weight="medium" />
        <TypePicker type={type} onPick={setType} />
      </View>
      <Divider />
      <View style={styles.foot}>
        <Touch role="button" onPress={clear} style={styles.clear}>
          <I18Text tx="filterMod.clearFilter" weight="medium" color={INK.blue} />
        </Touch>
        <MainButton
          tx="filterMod.confirm"
          isLoading={confirm.isBusy}
          onPress={() => void confirm.run()}
          style={styles.confirm}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12, padding: SPACE.page },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16, padding: SPACE.page },
  clear: { paddingVertical: 12 },
  confirm: { flexBasis: 140, flexGrow: 1 },
});
