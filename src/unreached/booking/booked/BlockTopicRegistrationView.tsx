import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { MoreToggle } from '@/booking/booked/MoreToggle';
import { TopicRegisteredItemView } from '@/booking/booked/TopicRegisteredItemView';
import { UserLevel } from '@/core/model/enums';
import type { RegisteredTopic } from '@/core/model/topicRecords';
import { useUserInfo } from '@/core/store/accessors';
import { useTopicSchedule } from '@/realtime';
import { Collapse, Divider, I18Text, Icon, Touch } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { COLOR, INK } from '@/ui/theme';

/** A card with the next booked lesson, which opens to all of them. Learners who have no level yet don't get it. */
export function BlockTopicRegistrationView({ style }: { style?: StyleProp<ViewStyle> }) {
  const items = useTopicSchedule();
  const level = useUserInfo()?.level ?? UserLevel.TEST;
  const [isOpen, setOpen] = useState(false);
  const [first, ...others] = items;
  if (!first || level < 0) return null;
  const toggle = () => setOpen(!isOpen);
  const row = (topic: RegisteredTopic, place: number) => (
    <View key={topic.schedule_id}>
      <Divider />
      <TopicRegisteredItemView topic={topic} index={place + 1} />
    </View>
  );
  return (
    <View style={styles.block}>
      <View style={styles.header}>
        <Icon icon="calendar" size={24} color={COLOR.primary[500]} />
        <I18Text role="heading" size="md" weight="medium" style={styles.title}>
          <I18Text tx="book.youHaveBooked" size="md" weight="medium" />{' '}
          <I18Text tx="book.lesson" txOptions={{ count: items.length }} size="md" weight="medium" color={INK.orange} />
        </I18Text>
        {isTablet && others.length > 0 && (
          <Touch role="button" aria-expanded={isOpen} onPress={toggle}>
            <I18Text tx="common.viewAll" weight="medium" color={INK.orange} />
          </Touch>
        )}
      </View>
      <View style={[styles.card, style]}>
        <TopicRegisteredItemView topic={first} index={0} />
        <Collapse isOpen={isOpen}>{others.map(row)}</Collapse>
        {!isTablet && others.length > 0 && <MoreToggle isOpen={isOpen} onPress={toggle} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: isTablet ? '90%' : '100%', alignSelf: 'center', gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: SPACE.page },
  title: { flex: 1 },
  card: { borderRadius: 16, backgroundColor: COLOR.white, overflow: 'hidden' },
});
