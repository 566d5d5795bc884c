/** What the host and the admins decide about a member. `EVENT_EMITTER.OPEN_MODAL_SET_PERMISSION` opens it. */
export function ModalSetPermission() {
  return null;
}
