import { StyleSheet } from 'react-native';

import { useStateOf } from '@/core/State';
import { media } from '@/realtime/services';
import { I18Text, Motion } from '@/ui';
import { COLOR, paint } from '@/ui/theme';

const { backgroundColor, color } = paint(COLOR.yellow);

/** Why nobody is heard, and how to go on. It can last for the whole lesson, so it covers nothing. */
export const VoiceNotice = () => (
  <Motion isShown={useStateOf(media.isUnavailable)} role="status" style={styles.card}>
    <I18Text tx="room.voiceUnavailable" size="xs" color={color} />
  </Motion>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginBottom: 12,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor,
  },
});
