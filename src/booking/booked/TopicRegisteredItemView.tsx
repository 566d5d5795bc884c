import { StyleSheet, View } from 'react-native';

import { timeOf } from '@/core/dates/labels';
import type { RegisteredTopic } from '@/core/model/topicRecords';
import { Avatar, I18Text, Icon, ImageSharedElement, Motion } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { JoinButton } from './JoinButton';
import { StatusBadge } from './StatusBadge';

const NEXT_ROW_AFTER_MS = 20;

interface TopicRegisteredItemViewProps {
  topic: RegisteredTopic;
  /** Its place in the list: rows come in one after another. */
  index: number;
}

/** A booked lesson with its teacher and time. */
export const TopicRegisteredItemView = ({ topic, index }: TopicRegisteredItemViewProps) => (
  <Motion isShown delay={NEXT_ROW_AFTER_MS * index} style={styles.row}>
    <View style={styles.facts}>
      <I18Text text={topic.title || topic.topic_title} role="heading" weight="bold" />
      <View style={styles.line}>
        <Avatar uri={topic.moderator_avatar} size={24} />
        <View style={styles.texts}>
          <I18Text tx="common.teacher" size="xs" color={COLOR.gray[700]} />
          <View style={styles.teacher}>
            <I18Text text={topic.moderator_name} weight="medium" />
            <StatusBadge lesson={topic} />
          </View>
        </View>
      </View>
      <View style={styles.line}>
        <Icon icon="clock" size={24} />
        <View style={styles.texts}>
          <I18Text tx="common.timeschedule" size="xs" color={COLOR.gray[700]} />
          <I18Text text={timeOf(topic)} weight="medium" />
        </View>
      </View>
    </View>
    <View style={styles.side}>
      <ImageSharedElement source={{ uri: topic.square_image }} style={styles.picture} />
      <JoinButton lesson={topic} />
    </View>
  </Motion>
);

const styles = StyleSheet.create({
  /** On a tablet, the picture would be far from the words at their end. */
  row: { flexDirection: isTablet ? 'row-reverse' : 'row', gap: 12, padding: SPACE.card },
  facts: { flex: 1, gap: 12 },
  line: { flexDirection: 'row', gap: 8 },
  texts: { flex: 1, gap: 2 },
  teacher: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  side: { alignItems: 'center', gap: 8 },
  picture: { width: 90, height: 90, borderRadius: 8 },
});
