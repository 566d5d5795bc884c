/** What a learner's level is called beside the name. Some keep theirs to themselves. */
export function levelText(level: number | undefined, topicName = ''): string {
  if (level === undefined) return '';
  if (level < 0) return 'Trial';
  return level === 0 ? 'Beginner' : topicName;
}
