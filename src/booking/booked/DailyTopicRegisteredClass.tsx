import { StyleSheet, View } from 'react-native';

import { dayFormatDaily, hoursOf } from '@/core/dates/labels';
import type { RegisteredTopic } from '@/core/model/topicRecords';
import { useTranslation } from '@/i18n';
import { Avatar, I18Text, Icon, useActionSheet } from '@/ui';
import { COLOR } from '@/ui/theme';

import { JoinButton } from './JoinButton';
import { joinButtonOf } from './lessonRules';

interface DailyTopicRegisteredClassProps {
  topic: RegisteredTopic;
  /** Its place among the lessons of its topic. */
  index: number;
  /** The learner wants to cancel it. */
  onCancel: (topic: RegisteredTopic) => void;
}

/** One booked lesson: when, with whom, and what can be done about it now. */
export function DailyTopicRegisteredClass({ topic, index, onCancel }: DailyTopicRegisteredClassProps) {
  const { t } = useTranslation();
  const { showActionSheetWithOptions } = useActionSheet();
  const offer = () =>
    showActionSheetWithOptions(
      { options: [t('scheduleMod.cancel'), t('common.skip')], destructiveButtonIndex: 0, cancelButtonIndex: 1 },
      (choice) => choice === 0 && onCancel(topic),
    );
  return (
    <View style={styles.lesson}>
      <View style={styles.texts}>
        <View style={styles.tag}>
          <I18Text tx="daily.lesson" txOptions={{ number: index + 1 }} size="xxs" color={COLOR.gray[700]} />
        </View>
        <I18Text text={`${hoursOf(topic)}, ${dayFormatDaily(topic.start_at * 1000)}`} size={15} weight="medium" />
        <View style={styles.teacher}>
          <Avatar uri={topic.moderator_avatar} size={24} />
          <I18Text text={topic.moderator_name} size="xs" numberOfLines={1} style={styles.name} />
        </View>
      </View>
      {joinButtonOf(topic) ? (
        <JoinButton lesson={topic} />
      ) : (
        <Icon icon="threedot" size={24} accessibilityLabel={t('scheduleMod.cancel')} onPress={offer} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  lesson: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  tag: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 8, backgroundColor: COLOR.gray[200] },
  teacher: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
});
