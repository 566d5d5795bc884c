/** Under construction. */
export default function DailyAllDiffLevelTopic() {
  return null;
}
