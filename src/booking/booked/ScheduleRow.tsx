import { StyleSheet, View } from 'react-native';

import { timeOf } from '@/core/dates/labels';
import type { RegisteredTopic } from '@/core/model/topicRecords';
import { useTranslation } from '@/i18n';
import { Avatar, I18Text, Icon } from '@/ui';
import { COLOR } from '@/ui/theme';

import { JoinButton } from './JoinButton';
import { joinButtonOf } from './lessonRules';

interface ScheduleRowProps {
  schedule: Pick<
    RegisteredTopic,
    'start_at' | 'end_at' | 'moderator_name' | 'moderator_avatar' | 'buttons' | 'room_id'
  >;
  /** Its place among the lessons of its topic. */
  index: number;
  /** Tells the day. Without it "Tomorrow" is one, too. */
  dayOf?: (moment: number) => string;
  /** The learner wants to do something else with it than join it. */
  onPress: () => void;
}

/** One booked lesson: when, with whom, and what can be done about it now. Side by side where there is room. */
export function ScheduleRow({ schedule, index, dayOf, onPress }: ScheduleRowProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.lesson}>
      <View style={styles.facts}>
        <View style={styles.tag}>
          <I18Text tx="daily.lesson" txOptions={{ number: index + 1 }} size="xxs" color={COLOR.gray[700]} />
        </View>
        <I18Text text={timeOf(schedule, dayOf)} size={15} weight="medium" />
        <View style={styles.teacher}>
          <Avatar uri={schedule.moderator_avatar} size={24} />
          <I18Text text={schedule.moderator_name} size="xs" numberOfLines={1} style={styles.name} />
        </View>
      </View>
      {joinButtonOf(schedule) ? (
        <JoinButton lesson={schedule} />
      ) : (
        <Icon icon="threedot" size={24} accessibilityLabel={t('scheduleMod.cancel')} onPress={onPress} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  lesson: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  facts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 4 },
  tag: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 8, backgroundColor: COLOR.gray[200] },
  teacher: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
});
