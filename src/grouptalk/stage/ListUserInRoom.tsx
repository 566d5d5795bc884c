import { useEffect, useRef } from 'react';

import { EVENT_EMITTER } from '@/core/events';
import { BottomSheet, type BottomSheetRef } from '@/ui';

import { Listeners } from './Listeners';

/** Everybody who listens. `EVENT_EMITTER.OPEN_LISTENNER_LIST_USER_IN_ROOM` opens it. */
export function ListUserInRoom() {
  const sheet = useRef<BottomSheetRef>(null);
  useEffect(() => EVENT_EMITTER.OPEN_LISTENNER_LIST_USER_IN_ROOM.listen(() => sheet.current?.present()), []);
  return (
    <BottomSheet ref={sheet} height={0.6} dim={0.8} pulledBy="handle">
      <Listeners onClose={() => sheet.current?.dismiss()} />
    </BottomSheet>
  );
}
