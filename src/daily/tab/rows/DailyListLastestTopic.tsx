/** Under construction. */
export function DailyListLastestTopic() {
  return null;
}
