import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { Id } from '@/core/model/Id';
import { Pages } from '@/core/paging/Pages';
import { useStateOf } from '@/core/State';
import { LoadingRows, MessageView, PagedList, usePages } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useIsWide } from '@/ui/layout/useIsWide';

import { HashtagPicture } from './HashtagPicture';
import { ItemTopic } from './ItemTopic';
import { topicsOf } from './storedTopics';
import { useColumns } from './useColumns';

export interface OpenHashtag {
  /** Of the topics that are wanted. */
  level: number;
  hashTagId: Id;
  imgUrl: string;
  code: string;
  topicCount: number;
}

/** The topics of a hashtag, each to look at and to take. */
export function HashtagTopics({ hashtag }: { hashtag: OpenHashtag }) {
  const { level, hashTagId, imgUrl, code, topicCount } = hashtag;
  const isInRoom = useRoute().name === 'RoomTalkScreen';
  const pages = usePages(() => new Pages(() => topicsOf(hashTagId, level)));
  const isWide = useIsWide();
  const columns = useColumns(320);
  // A single topic has the whole row, or its button would stand in the middle of the page.
  const isAlone = useStateOf(pages.state).rows.length === 1;
  return (
    <PagedList
      testID="storeTopics"
      pages={pages}
      renderItem={({ item }) => <ItemTopic item={item} isInRoom={isInRoom} />}
      hasPlainRows
      numColumns={isAlone ? 1 : columns}
      canPull={false}
      ListHeaderComponent={
        <View role="heading" aria-level={2} style={[styles.header, { aspectRatio: isWide ? 4 : 2 }]}>
          <HashtagPicture image={imgUrl} code={code} topicCount={topicCount} isLarge />
        </View>
      }
      skeleton={
        <View style={styles.coming}>
          <LoadingRows picture={70} isSquare hasButton />
        </View>
      }
      empty={<MessageView icon="zeriRevAtCorner" tx="roomTalk.topic.listHashTagEmpty" />}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  header: { marginBottom: 8 },
  coming: { paddingHorizontal: SPACE.page },
  list: { paddingBottom: 24 },
});
