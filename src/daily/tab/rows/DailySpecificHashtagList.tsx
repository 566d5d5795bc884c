/** Under construction. */
export function DailySpecificHashtagList() {
  return null;
}
