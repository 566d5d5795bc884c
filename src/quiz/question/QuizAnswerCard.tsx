import { StyleSheet, View } from 'react-native';

import { toImageURI } from '@/core/toImageURI';
import { I18Text, Image } from '@/ui';
import { useIsLow } from '@/ui/layout/useIsLow';

import { type AnswerProps, AnswerTouch } from './AnswerTouch';
import { QuizSoundButton } from './QuizSoundButton';
import { useQuestionSound } from './useQuestionSound';

/** An answer with its picture. */
export function QuizAnswerCard(props: AnswerProps) {
  const { title, sound, image = '', thumb_image } = props.answer;
  const isLow = useIsLow();
  const { showSound, onPlay, isPlaying } = useQuestionSound(sound);
  return (
    <View style={styles.place}>
      <AnswerTouch {...props} style={styles.card} signStyle={styles.sign}>
        <Image
          source={thumb_image ? toImageURI(thumb_image, 256) : image}
          resizeMode="contain"
          style={[styles.picture, isLow && styles.low]}
        />
        <I18Text text={title} align="center" />
      </AnswerTouch>
      {showSound && <QuizSoundButton isAbsolute text={title} isPlaying={isPlaying} onPress={() => void onPlay()} />}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1 },
  card: { flexGrow: 1, alignItems: 'center', gap: 8, padding: 12 },
  /** One that has a row for itself is no larger than the others. */
  picture: { width: '100%', maxWidth: 128, aspectRatio: 1, borderRadius: 8 },
  /** The word below it is in view on a phone held sideways. */
  low: { maxWidth: 60 },
  /** The other corner is the recording's. */
  sign: { start: -10 },
});
