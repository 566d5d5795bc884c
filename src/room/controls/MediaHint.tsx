import { StyleSheet } from 'react-native';

import { I18Text, Motion } from '@/ui';
import { COLOR, paint } from '@/ui/theme';

const { backgroundColor, color } = paint(COLOR.gray[800]);

interface MediaHintProps {
  isShown: boolean;
  /** Beside the microphone; else above it. */
  isBeside: boolean;
}

/** Why the microphone is of no use while the slides play. */
export const MediaHint = ({ isShown, isBeside }: MediaHintProps) => (
  <Motion
    isShown={isShown}
    from="zoom"
    role="status"
    pointerEvents="none"
    style={[styles.hint, isBeside ? styles.beside : styles.above]}
  >
    <I18Text tx="webview.media.playing" size="xs" color={color} />
  </Motion>
);

const styles = StyleSheet.create({
  hint: {
    position: 'absolute',
    width: 240,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor,
  },
  above: { bottom: '100%', start: 8, marginBottom: 16 },
  /** The arrow to the next slide is seen through it, and takes its presses. */
  beside: { end: '100%', bottom: 0, marginEnd: 16, backgroundColor: `${backgroundColor}bf` },
});
