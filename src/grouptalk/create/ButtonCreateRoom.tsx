/** Floats over the lobby and opens the sheet for a new room. */
export function ButtonCreateRoom() {
  return null;
}
