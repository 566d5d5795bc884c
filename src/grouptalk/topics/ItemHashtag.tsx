import { memo } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

import type { Hashtag } from '@/core/model/topicRecords';
import { Touch } from '@/ui';

import { HashtagPicture } from './HashtagPicture';

interface ItemHashtagProps {
  item: Hashtag;
  onPress: (hashtag: Hashtag) => void;
}

/** A hashtag of the topic store. */
export const ItemHashtag = memo(function ItemHashtag({ item, onPress }: ItemHashtagProps) {
  return (
    <Touch role="button" onPress={() => onPress(item)} style={[tile, styles.tile]}>
      <HashtagPicture image={item.image} code={item.code} topicCount={item.topic_count} />
    </Touch>
  );
});

/** The shape of one, also before it is there. */
export const tile: ViewStyle = { margin: 6, aspectRatio: 1.15, borderRadius: 14 };

const styles = StyleSheet.create({ tile: { overflow: 'hidden' } });
