import { StyleSheet } from 'react-native';

import { useTranslation } from '@/i18n';
import { Icon, Touch } from '@/ui';
import { fetchIcons } from '@/ui/icons';
import { Spin } from '@/ui/motion/Spin';
import { COLOR } from '@/ui/theme';

// It appears with the first press, and has to be there at once.
fetchIcons('qSoundLoading');

const TURNS_IN_MS = 3000;

interface QuizSoundButtonProps {
  /** What is heard. */
  text: string;
  isPlaying: boolean;
  onPress: () => void;
  /** In the upper corner of what it belongs to. */
  isAbsolute?: boolean;
}

/** Plays a recording, and stops it. */
export function QuizSoundButton({ text, isPlaying, onPress, isAbsolute }: QuizSoundButtonProps) {
  const { t } = useTranslation();
  return (
    <Touch
      role="button"
      aria-label={`${t('common.listen')}: ${text}`}
      aria-pressed={isPlaying}
      onPress={onPress}
      style={[styles.button, isAbsolute && styles.corner]}
    >
      {isPlaying ? (
        <Spin duration={TURNS_IN_MS}>
          <Icon icon="qSoundLoading" />
        </Spin>
      ) : (
        <Icon icon="qspeaker" />
      )}
    </Touch>
  );
}

const styles = StyleSheet.create({
  /** Round under a pointer. */
  button: { borderRadius: 22 },
  /** Over a picture. */
  corner: { position: 'absolute', top: 4, end: 4, padding: 4, backgroundColor: COLOR.white },
});
