import { StyleSheet, View } from 'react-native';

import type { GroupRoom } from '@/core/model/communityRoom';
import { useTranslation } from '@/i18n';
import { I18Text, RoundButton } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

import { useReminder } from '../useReminder';

/** Whether the learner is reminded when the room starts. */
export function ReminderBell({ room }: { room: GroupRoom }) {
  const { t } = useTranslation();
  const { isSubscribed, topicTitle } = room;
  const { run } = useReminder(room);
  return (
    <View style={styles.row}>
      {isSubscribed && <I18Text tx="roomTalk.alreadyBooking" size="xs" color={COLOR.gray[700]} style={styles.text} />}
      <RoundButton
        icon="notification"
        color={isSubscribed ? INK.gray : COLOR.primary[500]}
        size={20}
        diameter={36}
        accessibilityLabel={`${t('roomTalk.booking')}: ${topicTitle}`}
        aria-pressed={isSubscribed}
        onPress={() => void run()}
        containerStyle={[styles.bell, isSubscribed && styles.set]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1 },
  text: { flexShrink: 1 },
  bell: { borderWidth: 1, borderColor: COLOR.primary[500] },
  set: { borderColor: COLOR.gray[400] },
});
