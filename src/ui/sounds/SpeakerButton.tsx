import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { $alert } from '@/core/notices';
import { useStateOf } from '@/core/State';
import { $t, useTranslation } from '@/i18n';

import { useKeptFocus } from '../button/useKeptFocus';
import { Icon } from '../icons';
import { COLOR } from '../theme';
import { createPlayer } from './createPlayer';
import { Speaker } from './Speaker';

/** One for the whole app. */
const speaker = new Speaker(createPlayer, () => $alert.show($t('error.default')));

interface SpeakerButtonProps {
  /** Address of the recording. */
  uri: string;
  /** What is heard, for those who don't see it beside the button. */
  text: string;
  size?: number;
  /** While it speaks. */
  tintColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Plays a word or a sentence. What another one was playing ends. */
export function SpeakerButton({ uri, text, size = 16, tintColor = COLOR.blue, style }: SpeakerButtonProps) {
  const { t } = useTranslation();
  const isSpeaking = useStateOf(speaker.current) === uri;
  return (
    <Icon
      id={useKeptFocus(isSpeaking, isSpeaking)}
      icon="volumeDown"
      size={size}
      color={isSpeaking ? tintColor : undefined}
      accessibilityLabel={`${t('common.listen')}: ${text}`}
      disabled={isSpeaking}
      aria-disabled={isSpeaking}
      onPress={() => void speaker.play(uri)}
      containerStyle={[styles.button, isSpeaking && styles.speaking, style]}
    />
  );
}

const styles = StyleSheet.create({
  /** The disc behind it takes no room from its neighbours. */
  button: { alignItems: 'center', justifyContent: 'center', margin: -6, padding: 6 },
  speaking: { backgroundColor: COLOR.bluer[100] },
});
