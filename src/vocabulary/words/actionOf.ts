import type { VocabularyWord } from '@/core/model/topicRecords';

/** Among the words of one topic, or among the remembered ones; otherwise a word stands in the list of all. */
export type WordList = 'topic' | 'remembered';

/** What the icon on a word's card does. "take" asks first. */
export type WordAction = 'save' | 'unsave' | 'take' | 'edit';

type Word = Pick<VocabularyWord, 'audio' | 'is_saved'> & { topic_id?: number | string | null };

/** Words of lessons have a recording, the learner's own have none. */
export function actionOf({ audio, is_saved, topic_id }: Word, list?: WordList): WordAction | undefined {
  if (audio) return list !== 'topic' ? 'take' : is_saved ? 'unsave' : 'save';
  if (topic_id === null) return 'edit';
  // Some remembered words come back without their topic.
  return list === 'remembered' && topic_id === '' ? 'take' : undefined;
}
