/** Under construction. */
export function DailyNotDoneQuizTopicList() {
  return null;
}
