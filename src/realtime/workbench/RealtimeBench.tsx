import { StyleSheet, View } from 'react-native';

import { $notifier } from '@/core/notices';
import { useStateOf } from '@/core/State';
import { I18Text, MainButton } from '@/ui';

import { useAgora } from '../media/useAgora';
import { MQTTDebugRelay } from '../mqtt/MQTTDebugRelay';
import { useRoom } from '../room/useRoom';
import { channel } from '../services';
import { chooseLesson } from './chooseLesson';

const SHOWN = 8;

/** For trying lessons by hand: asks for one and shows what goes on. Development builds only, and therefore in English. */
export default function RealtimeBench() {
  const { currentState, room, onRequestJoin, onCancelSearch } = useRoom();
  const { isJoined } = useAgora();
  const events = useStateOf(MQTTDebugRelay.events);
  const ask = () => void chooseLesson().then(onRequestJoin).catch($notifier.errorMessage);

  return (
    <View style={styles.section}>
      <I18Text text="Realtime" size="lg" weight="bold" />
      <I18Text text={`Room: ${currentState}${room ? ` (${room.topic_title})` : ''}`} />
      <I18Text
        text={`Events: ${channel.getIsConnected() ? 'connected' : 'not connected'}, voice: ${isJoined ? 'joined' : 'off'}`}
      />
      <View style={styles.buttons}>
        <MainButton label="Ask for a lesson" style={styles.button} onPress={ask} />
        <MainButton label="Cancel" look="quiet" style={styles.button} onPress={onCancelSearch} />
      </View>
      {events.slice(0, SHOWN).map(({ type, time }, index) => (
        <I18Text key={`${time}-${index}`} size="xs" text={`${new Date(time).toLocaleTimeString()}  ${type}`} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, padding: 20, maxWidth: 600, width: '100%', alignSelf: 'center' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  button: { flex: 1 },
});
