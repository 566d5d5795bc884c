import { StyleSheet, View } from 'react-native';

import type { RegisteredTopic } from '@/core/model/topicRecords';
import { I18Text, Icon } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

import { isConfirmed } from './lessonRules';

/** Whether the teacher has agreed to a booked lesson. */
export const StatusBadge = ({ lesson }: { lesson: Pick<RegisteredTopic, 'status'> }) =>
  isConfirmed(lesson) ? (
    <View style={[styles.badge, styles.confirmed]}>
      <Icon icon="check" size={14} color={COLOR.white} />
      <I18Text tx="common.confirmed" size="xxs" weight="medium" color={COLOR.white} />
    </View>
  ) : (
    <View style={[styles.badge, styles.waiting]}>
      <I18Text tx="common.waitingForConfirmation" size="xxs" weight="medium" color={COLOR.white} />
    </View>
  );

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 12,
  },
  confirmed: { backgroundColor: INK.green },
  waiting: { backgroundColor: INK.blue },
});
