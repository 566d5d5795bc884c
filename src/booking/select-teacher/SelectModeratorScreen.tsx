/** Under construction. */
export default function SelectModeratorScreen() {
  return null;
}
