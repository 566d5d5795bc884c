/** How the room was that the learner has left. */
export function ModalFeedback() {
  return null;
}
