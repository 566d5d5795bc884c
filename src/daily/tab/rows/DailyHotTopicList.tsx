/** Under construction. */
export function DailyHotTopicList() {
  return null;
}
