import type { Ref } from 'react';

export interface LeaveRoomRef {
  open: () => void;
  close: () => void;
}

/** Asks before the learner leaves; the host can end the room for everybody. */
export function ModalLeaveRoom(_: { ref?: Ref<LeaveRoomRef> }) {
  return null;
}
