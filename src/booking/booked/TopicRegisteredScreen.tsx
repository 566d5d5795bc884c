/** Under construction. */
export default function TopicRegisteredScreen() {
  return null;
}
