import { memo } from 'react';
import { StyleSheet } from 'react-native';

import type { TopicItem } from '@/core/model/topicRecords';
import { I18Text, ImageSharedElement, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { openTopic, pictureOf } from '../openTopic';

/** A topic in the grid of results. */
export const SearchResultItem = memo(function SearchResultItem({ item }: { item: TopicItem }) {
  return (
    <Touch role="button" onPress={() => openTopic(item)} style={styles.tile}>
      <ImageSharedElement source={{ uri: pictureOf(item, 256) }} style={styles.picture} />
      <I18Text text={item.topic_title} weight="medium" numberOfLines={2} style={styles.title} />
    </Touch>
  );
});

const styles = StyleSheet.create({
  tile: { gap: 8, margin: SPACE.gridCell, marginBottom: 16 },
  picture: { width: '100%', aspectRatio: 191 / 106, borderRadius: 12 },
  title: { lineHeight: 20 },
});
