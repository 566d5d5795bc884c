/** What a member can do in a group room. */
export function ControlRoom() {
  return null;
}
