import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';

import type { TopicItem } from '@/core/model/topicRecords';
import { I18Text, ImageSharedElement, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR, INK, weightStyle } from '@/ui/theme';

import { openTopic, pictureOf } from '../openTopic';
import { highlighted } from './highlighted';

/** A topic that the typed text may mean. */
export const SearchSuggestItem = memo(function SearchSuggestItem({ item, query }: { item: TopicItem; query: string }) {
  return (
    <Touch role="button" onPress={() => openTopic(item)} style={styles.row}>
      <ImageSharedElement source={{ uri: pictureOf(item, 256) }} style={styles.picture} />
      <I18Text style={styles.title}>
        {highlighted(item.topic_title, query).map(({ text, isMatch }, place) => (
          <Text key={place} style={isMatch && [styles.match, weightStyle('bold', text)]}>
            {text}
          </Text>
        ))}
      </I18Text>
    </Touch>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: SPACE.page, paddingVertical: 12 },
  picture: { flex: 1, aspectRatio: 83 / 43, borderRadius: 8 },
  title: { flex: 2, lineHeight: 22, color: COLOR.gray[900] },
  match: { color: INK.orange },
});
