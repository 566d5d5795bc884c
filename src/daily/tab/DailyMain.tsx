/** Under construction. */
export default function DailyMain() {
  return null;
}
