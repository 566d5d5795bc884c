import { StyleSheet, View } from 'react-native';

import { cancelReminderAction, registerReminderAction } from '@/core/store/groupTalk/actions';
import type { LobbyRoom } from '@/core/store/groupTalk/lobbyRooms';
import { store } from '@/core/store/store';
import { useTask } from '@/core/useTask';
import { useTranslation } from '@/i18n';
import { I18Text, RoundButton } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

/** The toasts of the actions have told it. */
const told = () => undefined;

/** Whether the learner is reminded when the room starts. */
export function ReminderBell({ room: { id, isSubscribed = false, topicTitle } }: { room: LobbyRoom & { id: string } }) {
  const { t } = useTranslation();
  const { run } = useTask(() => {
    const action = isSubscribed ? cancelReminderAction(id) : registerReminderAction(id);
    return store.dispatch(action).unwrap();
  }, told);
  return (
    <View style={styles.row}>
      {isSubscribed && (
        <I18Text tx="roomTalk.alreadyBooking" size="xs" color={COLOR.gray[700]} style={styles.text} />
      )}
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
