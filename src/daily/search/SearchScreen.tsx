/** Under construction. */
export default function SearchScreen() {
  return null;
}
