/** Who would like to speak. `EVENT_EMITTER.OPEN_MODAL_LIST_RAISE_HAND` opens it. */
export function ModalListRaiseHand() {
  return null;
}
