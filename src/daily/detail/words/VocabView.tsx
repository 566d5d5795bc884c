import type { TopicDetail } from '@/core/model/topicRecords';
import { useFetchRememberedVocabByTopic } from '@/core/queries/detailQueries';
import { removeWord, saveWord } from '@/core/queries/wordBook';

import { DetailSection } from '../sections/DetailSection';
import { VocabItem } from './VocabItem';

/** The words of a topic. Bookmarks show what the service knows of the learner's word book. */
export function VocabView({ topic: { id: topicID, vocabs } }: { topic: Pick<TopicDetail, 'id' | 'vocabs'> }) {
  const { data } = useFetchRememberedVocabByTopic(topicID);
  const saved = data?.data ?? [];
  const toggle = (id: number, isSaved: boolean) => (isSaved ? removeWord(id) : saveWord(id, topicID));
  if (vocabs.length === 0) return null;
  return (
    <DetailSection title="Vocabulary">
      {vocabs.map((word) => (
        <VocabItem key={word.id} value={word} isRemembered={saved.includes(word.id)} onToggle={toggle} />
      ))}
    </DetailSection>
  );
}
