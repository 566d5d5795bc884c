import { StyleSheet } from 'react-native';

import { useTranslation } from '@/i18n';
import { I18Text, Icon, Touch } from '@/ui';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { COLOR, paint } from '@/ui/theme';

import type { OptionLook } from './Exam';

const PAINTS = {
  plain: paint(COLOR.gray[200]),
  chosen: paint(COLOR.gray[200]),
  right: paint(COLOR.green[700], COLOR.white),
  wrong: paint(COLOR.red[600], COLOR.white),
};

const SIGNS = {
  right: { icon: 'check', tx: 'quiz.correct' },
  wrong: { icon: 'close', tx: 'quiz.wrong' },
} as const;

interface ExamOptionProps {
  content: string;
  look: OptionLook;
  isChosen: boolean;
  /** The question has its answer. */
  isOff: boolean;
  onPress: () => void;
}

/** One of the answers to choose from. After the verdict a sign tells what its colour does. */
export function ExamOption({ content, look, isChosen, isOff, onPress }: ExamOptionProps) {
  const { t } = useTranslation();
  const isZoomed = useIsZoomed();
  const { backgroundColor, color } = PAINTS[look];
  const sign = look === 'right' || look === 'wrong' ? SIGNS[look] : undefined;
  return (
    <Touch
      role="radio"
      aria-checked={isChosen}
      disabled={isOff}
      onPress={onPress}
      style={[styles.option, { backgroundColor }, look === 'chosen' && styles.chosen, isZoomed && styles.narrow]}
    >
      <I18Text text={content} size="lg" align="center" color={color} style={styles.text} />
      {sign && (
        <Icon icon={sign.icon} size={24} color={color} accessibilityLabel={t(sign.tx)} containerStyle={styles.sign} />
      )}
    </Touch>
  );
}

const styles = StyleSheet.create({
  option: {
    minHeight: 60,
    justifyContent: 'center',
    // The sign has its room from the start: no line breaks anew when it comes.
    paddingHorizontal: 48,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: COLOR.transparent,
    borderRadius: 30,
  },
  /** At 200 % zoom long words stay whole, though not in the middle. */
  narrow: { paddingStart: 16 },
  chosen: { borderColor: COLOR.gray[900] },
  text: { alignSelf: 'center' },
  sign: { position: 'absolute', end: 16 },
});
