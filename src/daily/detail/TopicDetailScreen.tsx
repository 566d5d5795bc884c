/** Under construction. */
export default function TopicDetailScreen() {
  return null;
}
