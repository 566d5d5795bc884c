/** Under construction. */
export function DailyListHashTag() {
  return null;
}
