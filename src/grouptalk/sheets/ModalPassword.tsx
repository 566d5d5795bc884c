/** Asks for the password of a private room. `EVENT_EMITTER.OPEN_MODAL_PASSWORD` opens it. */
export function ModalPassword() {
  return null;
}
