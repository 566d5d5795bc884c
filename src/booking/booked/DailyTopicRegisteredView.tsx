import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { RoadmapInfo } from '@/core/model/roadmapRecords';
import type { RegisteredTopic } from '@/core/model/topicRecords';
import { useTopicSchedule } from '@/realtime';
import { Collapse, I18Text, Icon } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { DAILY_SCREEN_GAP } from '@/ui/layout/useMaxDimensions';
import { COLOR } from '@/ui/theme';

import { CancelBookingModal, type CancelBookingRef } from './CancelBookingModal';
import { DailyTopicRegisteredItem } from './DailyTopicRegisteredItem';
import { groupByTopic, type RegisteredTopicGroup } from './groupByTopic';
import { MoreToggle } from './MoreToggle';

interface DailyTopicRegisteredViewProps {
  /** The course below. */
  course?: RoadmapInfo;
  style?: StyleProp<ViewStyle>;
}

/** The learner's booked lessons by topic; the first topic always shows. */
export function DailyTopicRegisteredView({ course, style }: DailyTopicRegisteredViewProps) {
  const [isOpen, setOpen] = useState(false);
  const question = useRef<CancelBookingRef>(null);
  const [first, ...others] = groupByTopic(useTopicSchedule());
  const offer = (lesson: RegisteredTopic) => question.current?.onOffer(lesson, course);
  const row = (topic: RegisteredTopicGroup) => (
    <DailyTopicRegisteredItem key={topic.id} topic={topic} onPressLesson={offer} />
  );
  return (
    <>
      {first && (
        <View style={styles.panel}>
          <View style={styles.header}>
            <Icon icon="dailyCalendar" size={24} />
            <I18Text tx="book.youHaveBooked" role="heading" size="lg" weight="bold" />
          </View>
          <View style={[styles.content, style]}>
            {row(first)}
            <Collapse isOpen={isOpen}>{others.map(row)}</Collapse>
          </View>
          {others.length > 0 && <MoreToggle isOpen={isOpen} onPress={() => setOpen(!isOpen)} />}
        </View>
      )}
      {/* The last lesson can go while its question is on its way out. */}
      <CancelBookingModal ref={question} />
    </>
  );
}

const styles = StyleSheet.create({
  panel: { marginBottom: DAILY_SCREEN_GAP, paddingTop: 16, backgroundColor: COLOR.background[500] },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: SPACE.page },
  content: { paddingHorizontal: SPACE.page },
});
