import { api } from '@/core/api';
import type { WordTopic } from '@/core/model/wordPracticeRecords';
import { Pages } from '@/core/paging/Pages';
import { MessageView, PagedList, usePages } from '@/ui';

import { ABOVE_BAR } from '../book/FloatingBar';
import { ListTopicItem } from './ListTopicItem';
import { ROWS } from './rows';
import { VocabTopicSkeletonView } from './VocabTopicSkeletonView';

const row = ({ item }: { item: WordTopic }) => <ListTopicItem item={item} />;

/** The topics whose words the learner can choose from. Lessons bring them; what is saved or not changes nothing here. */
export const ListVocabTopic = () => (
  <PagedList
    pages={usePages(() => new Pages(api.vocabulary.getVocabTopic), { reloadsOnReturn: true })}
    renderItem={row}
    skeleton={<VocabTopicSkeletonView />}
    empty={<MessageView icon="bookmark3" tx="vocabulary.bookmark_empty_topic" hint="vocabulary.bookmark_empty_2" />}
    style={ABOVE_BAR}
    contentContainerStyle={ROWS}
  />
);
