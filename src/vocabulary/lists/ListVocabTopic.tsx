import { View } from 'react-native';

import { api } from '@/core/api';
import type { WordTopic } from '@/core/model/wordPracticeRecords';
import { Pages } from '@/core/paging/Pages';
import { MessageView, PagedList, ShimmerPlaceholder, usePages } from '@/ui';

import { BELOW_BAR } from '../FloatingBar';
import { ListTopicItem } from './ListTopicItem';
import { TOPIC_ROW } from './topicRow';

const row = ({ item }: { item: WordTopic }) => <ListTopicItem item={item} />;

/** Titles that are on their way begin where they will stand. */
const Coming = () =>
  [160, 220, 130, 190, 150, 210].map((width) => (
    <View key={width} style={TOPIC_ROW}>
      <ShimmerPlaceholder loading width={width} shimmerStyle={{ margin: 0 }} />
    </View>
  ));

/** The topics of the learner's lessons, to choose from their words. What is saved or not changes nothing here. */
export const ListVocabTopic = () => (
  <PagedList
    pages={usePages(() => new Pages(api.vocabulary.getVocabTopic), { reloadsOnReturn: true })}
    renderItem={row}
    skeleton={<Coming />}
    empty={<MessageView icon="bookmark3" tx="vocabulary.bookmark_empty_topic" hint="vocabulary.bookmark_empty_2" />}
    {...BELOW_BAR}
  />
);
