/** The room is over. `EVENT_EMITTER.OPEN_MODAL_END_ROOM` opens it. */
export function ModalEndRoom() {
  return null;
}
