/** Under construction. */
export function ListenRoomProvider() {
  return null;
}
