/*
 * Shows the heading above one kind of topics, its text looked up by category.
 */
import { StyleSheet, View } from 'react-native';

import { I18Text, Icon } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import type { TopicCategory } from '../rowsOf';

/**
 * The satisfies clause makes a category without a text a type error. The testLevel shares the text
 * of today, since rowsOf fills it from diffLevel, which holds today's topics too.
 */
const TITLES = {
  today: 'common.todayTopic',
  tomorrow: 'common.tomorrowTopic',
  diffLevel: 'common.diffLevelTopic',
  testLevel: 'common.todayTopic',
} as const satisfies Record<TopicCategory, string>;

export const DailyListTopicTitle = ({ type }: { type: TopicCategory }) => (
  <View style={styles.title}>
    <Icon icon="dailyCalendar" size={24} />
    <I18Text tx={TITLES[type]} role="heading" size="md" weight="bold" style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: SPACE.page, paddingTop: 8 },
  text: { flexShrink: 1 },
});
