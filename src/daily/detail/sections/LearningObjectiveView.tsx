import { StyleSheet, View } from 'react-native';

import type { TopicDetail } from '@/core/model/topicRecords';
import { I18Text, Icon } from '@/ui';

import { DetailSection } from './DetailSection';

/** What the learner will be able to do after the lesson. */
export function LearningObjectiveView({ topic }: { topic: Pick<TopicDetail, 'learning_objectives'> }) {
  if (topic.learning_objectives.length === 0) return null;
  return (
    <DetailSection tx="common.learningObjective">
      {topic.learning_objectives.map(({ content }, index) => (
        <View key={index} style={styles.row}>
          <Icon icon="checkCircle" size={22} />
          <I18Text text={content} style={styles.text} />
        </View>
      ))}
    </DetailSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  text: { flex: 1, lineHeight: 22 },
});
