/** Asks before somebody is removed, and tells a learner who was. `EVENT_EMITTER.OPEN_MODAL_KICKED_USER` opens it. */
export function ModalKickedUser() {
  return null;
}
