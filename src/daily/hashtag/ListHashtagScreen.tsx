/** Under construction. */
export default function ListHashtagScreen() {
  return null;
}
