import { useContext, useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';

import type { NewCommunityRoom } from '@/core/api/groupTalk';
import { EVENT_EMITTER } from '@/core/events';
import { $toash } from '@/core/notices';
import { useTask } from '@/core/useTask';
import { wait } from '@/core/wait';
import { $t } from '@/i18n';
import { SheetIsOpen } from '@/ui';

import type { RoomOpener } from './RoomOpener';

/** So long the form stays after it has worked. */
const CLOSES_AFTER_MS = 500;

/** Opens the room that the form describes, and closes the form. */
export function useRoomStart(opener: RoomOpener) {
  const isShown = useContext(SheetIsOpen);
  const isOpen = useRef(isShown);
  useEffect(() => {
    isOpen.current = isShown;
    return () => void (isOpen.current = false);
  }, [isShown]);

  const start = async (room: NewCommunityRoom) => {
    if (room.schedule_at === undefined) {
      if (!(await opener.enter(room, () => isOpen.current))) return;
    } else {
      const { message } = await opener.create(room);
      $toash.show({ type: 'success', text1: message || $t('profile.purchasehistory.success') });
    }
    if (!isOpen.current) return;
    Keyboard.dismiss();
    await wait(CLOSES_AFTER_MS);
    // Also below the room's page: on the way back the form would still be open.
    EVENT_EMITTER.CLOSE_MODAL_START_ROOM.emit();
  };
  // The store tells failures.
  return useTask(start, () => undefined);
}
