import { useEffect, useRef, useState } from 'react';

import { EVENT_EMITTER } from '@/core/events';
import { GroupTalkAction } from '@/core/store/groupTalk/groupTalkSlice';
import { store } from '@/core/store/store';
import { BottomSheet, type BottomSheetRef, SheetHeader } from '@/ui';
import { TapShield } from '@/ui/guard';
import { isTablet } from '@/ui/layout/deviceLayout';
import { useScreenSize } from '@/ui/layout/useScreenSize';

import { FormRoomTalk } from './FormRoomTalk';
import { makeRoomOpener } from './makeRoomOpener';
import { ModeButtons } from './ModeButtons';
import type { RoomMode } from './ModeIcon';

const FORM = isTablet ? 0.9 : 0.8;
/** Pixels that the two buttons need on a low screen. */
const LEAST = 216;

/** A new room: now or later. `EVENT_EMITTER.OPEN_MODAL_START_ROOM` opens it. */
export function ModalCreateRoom() {
  const sheet = useRef<BottomSheetRef>(null);
  const [mode, setMode] = useState<RoomMode>();
  const [opener] = useState(makeRoomOpener);
  const { height } = useScreenSize();
  const close = () => sheet.current?.dismiss();

  useEffect(() => {
    const removals = [
      EVENT_EMITTER.OPEN_MODAL_START_ROOM.listen(() => {
        store.dispatch(GroupTalkAction.updateTopicSelected(undefined));
        setMode(undefined);
        sheet.current?.present();
      }),
      EVENT_EMITTER.CLOSE_MODAL_START_ROOM.listen(close),
    ];
    return () => removals.forEach((remove) => remove());
  }, []);

  return (
    <BottomSheet
      ref={sheet}
      height={mode ? FORM : Math.max(0.25, LEAST / height)}
      pulledBy="handle"
      keepsContent
      onDismiss={() => setMode(undefined)}
    >
      <SheetHeader tx="roomTalk.startRoom" onClose={close} />
      {mode ? (
        <FormRoomTalk visibleFormSchedule={mode === 'schedule'} opener={opener} />
      ) : (
        <ModeButtons onPick={setMode} />
      )}
      {/* The form's own button takes the place of these two: a double tap must not send an empty form. */}
      <TapShield of={mode} isUnderFinger />
    </BottomSheet>
  );
}
