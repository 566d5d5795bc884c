import { StyleSheet } from 'react-native';

import { api } from '@/core/api';
import type { TopicItem } from '@/core/model/topicRecords';
import { Pages } from '@/core/paging/Pages';
import { useClosePage, useParams } from '@/shell/router';
import { CloseButton, MessageView, PagedList, Screen, usePages } from '@/ui';
import { NUM_OF_COLS } from '@/ui/layout/deviceLayout';

import { HashtagHeader } from './HashtagHeader';
import { HashtagSkeletonView } from './HashtagSkeletonView';
import { TopicView } from './TopicView';

const PAGE = 20;

const topic = ({ item }: { item: TopicItem }) => <TopicView topic={item} />;

/** All topics of one hashtag. */
export default function ListHashtagScreen() {
  const params = useParams('ListHashtagScreen');
  const close = useClosePage();
  // Back from a lesson its quiz is open, and back from that it is done.
  const pages = usePages(() => new Pages((next) => api.common.getTopicHashtag(params.id, PAGE, next)), {
    reloadsOnReturn: true,
  });
  return (
    <Screen safeAreaEdges={['top']}>
      <PagedList
        testID="hashtagTopics"
        pages={pages}
        renderItem={topic}
        hasPlainRows
        numColumns={NUM_OF_COLS}
        canPull={false}
        ListHeaderComponent={<HashtagHeader {...params} />}
        skeleton={<HashtagSkeletonView />}
        empty={<MessageView icon="zeriRevAtCorner" tx="common.topic_not_for_level" />}
        hasRetry
        contentContainerStyle={styles.list}
      />
      <CloseButton hasDisc onPress={close} style={styles.close} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 24 },
  close: { position: 'absolute', top: 12, start: 12 },
});
