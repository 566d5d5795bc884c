/** Under construction. */
export function DailySuggestTopicList() {
  return null;
}
