/** Everybody who listens. `EVENT_EMITTER.OPEN_LISTENNER_LIST_USER_IN_ROOM` opens it. */
export function ListUserInRoom() {
  return null;
}
