import { api } from '@/core/api';
import type { WordTopic } from '@/core/model/wordPracticeRecords';
import { Pages } from '@/core/paging/Pages';
import { MessageView, PagedList, usePages } from '@/ui';

import { BELOW_BAR } from '../FloatingBar';
import { ListTopicItem } from './ListTopicItem';
import { VocabTopicSkeletonView } from './VocabTopicSkeletonView';

const row = ({ item }: { item: WordTopic }) => <ListTopicItem item={item} />;

/** The topics of the learner's lessons, to choose from their words. What is saved or not changes nothing here. */
export const ListVocabTopic = () => (
  <PagedList
    pages={usePages(() => new Pages(api.vocabulary.getVocabTopic), { reloadsOnReturn: true })}
    renderItem={row}
    skeleton={<VocabTopicSkeletonView />}
    empty={<MessageView icon="bookmark3" tx="vocabulary.bookmark_empty_topic" hint="vocabulary.bookmark_empty_2" />}
    {...BELOW_BAR}
  />
);
