/** A listed room, to share and to enter. `EVENT_EMITTER.OPEN_MODAL_SHARE_ROOM_GROUP_TALK` opens it. */
export function ModalShare() {
  return null;
}
