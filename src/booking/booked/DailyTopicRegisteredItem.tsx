import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { dayFormatDaily } from '@/core/dates/labels';
import type { RegisteredTopic } from '@/core/model/topicRecords';
import { toImageURI } from '@/core/toImageURI';
import { $router } from '@/shell/router';
import { I18Text, ImageSharedElement, Touch } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { COLOR } from '@/ui/theme';

import type { RegisteredTopicGroup } from './groupByTopic';
import { ScheduleRow } from './ScheduleRow';

function openBookedTopic(topic: RegisteredTopicGroup): void {
  $router.push('TopicDetailScreen', {
    id: topic.id,
    type: 'booking',
    topic,
    button: [],
    isRestudy: false,
    isTomorrow: false,
    requestParams: { topicId: topic.id },
    preloadTopicImage: toImageURI(topic.thumb || topic.square_thumb, 512),
  });
}

interface DailyTopicRegisteredItemProps {
  topic: RegisteredTopicGroup;
  /** The learner may want to cancel it. */
  onPressLesson: (lesson: RegisteredTopic) => void;
}

/** A topic and its booked lessons. */
export function DailyTopicRegisteredItem({ topic, onPressLesson }: DailyTopicRegisteredItemProps) {
  const width = useWindowDimensions().width / 4;
  const open = () => openBookedTopic(topic);
  return (
    <Touch role="group" aria-label={topic.title} onPress={open} style={styles.row}>
      <ImageSharedElement source={{ uri: toImageURI(topic.thumb, 256) }} style={[styles.picture, { width }]} />
      <View style={styles.texts}>
        <Touch role="link" onPress={open} style={styles.title}>
          <I18Text text={topic.title} weight="medium" />
        </Touch>
        {topic.listClass.map((lesson, index) => (
          <ScheduleRow
            key={lesson.schedule_id}
            schedule={lesson}
            index={index}
            dayOf={dayFormatDaily}
            onPress={() => onPressLesson(lesson)}
          />
        ))}
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    // A large picture is higher than the lines beside it.
    alignItems: isTablet ? 'center' : 'flex-start',
    gap: 12,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: COLOR.border,
  },
  picture: { aspectRatio: isTablet ? 123 / 64 : 25 / 14, borderRadius: 8 },
  texts: { flex: 1, gap: 12 },
  title: { alignSelf: 'flex-start' },
});
