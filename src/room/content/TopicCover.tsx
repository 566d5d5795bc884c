import { ScrollView, StyleSheet } from 'react-native';

import type { TopicDetail } from '@/core/model/topicRecords';
import { I18Text } from '@/ui';

import { OutlinePicture } from './OutlinePicture';

/** A topic without questions and words is still one to talk about. */
export const TopicCover = ({ topic }: { topic: TopicDetail }) => (
  <ScrollView bounces={false} contentContainerStyle={styles.cover}>
    <I18Text text={topic.title} role="heading" size="lg" weight="medium" />
    {topic.image ? <OutlinePicture address={topic.image} /> : null}
    <I18Text text={topic.content} />
  </ScrollView>
);

const styles = StyleSheet.create({
  cover: { gap: 12 },
});
