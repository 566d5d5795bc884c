import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import type { WordTopic } from '@/core/model/wordPracticeRecords';
import { I18Text, Icon, Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

import { TOPIC_ROW } from './topicRow';

/** A topic of the learner's lessons. It opens the topic's words. */
export const ListTopicItem = memo(function ListTopicItem({ item: { id, topic_id, title } }: { item: WordTopic }) {
  const navigation = useNavigation();
  return (
    <Touch role="link" onPress={() => navigation.navigate('VocabTopic', { topic_id, id })} style={TOPIC_ROW}>
      <I18Text text={title} weight="medium" style={styles.title} />
      <Icon icon="chevronright" size={20} color={COLOR.gray[500]} />
    </Touch>
  );
});

const styles = StyleSheet.create({ title: { flex: 1 } });
