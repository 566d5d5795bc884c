/** A new room: now or later. `EVENT_EMITTER.OPEN_MODAL_START_ROOM` opens it. */
export function ModalCreateRoom() {
  return null;
}
