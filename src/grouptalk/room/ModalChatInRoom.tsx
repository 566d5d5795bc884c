/** The room's chat. `EVENT_EMITTER.OPEN_MODAL_CHAT_IN_ROOM` opens it. */
export function ModalChatInRoom() {
  return null;
}
