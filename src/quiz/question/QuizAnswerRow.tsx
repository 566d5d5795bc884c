import { StyleSheet, View } from 'react-native';

import { I18Text } from '@/ui';

import { ANSWER_HEIGHT } from '../quizLayout';
import { type AnswerProps, AnswerTouch } from './AnswerTouch';
import { QuizSoundButton } from './QuizSoundButton';
import { useQuestionSound } from './useQuestionSound';

/** An answer in words. */
export function QuizAnswerRow(props: AnswerProps) {
  const { title, sound } = props.answer;
  const { showSound, onPlay, isPlaying } = useQuestionSound(sound);
  return (
    <View style={styles.place}>
      <AnswerTouch {...props} style={[styles.row, showSound && styles.withSound]} signStyle={styles.sign}>
        <I18Text text={title} size="md" />
      </AnswerTouch>
      {showSound && (
        <View style={styles.sound}>
          <QuizSoundButton text={title} isPlaying={isPlaying} onPress={() => void onPlay()} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1 },
  row: { flexGrow: 1, minHeight: ANSWER_HEIGHT, justifyContent: 'center', paddingVertical: 12, paddingHorizontal: 16 },
  withSound: { paddingStart: 52 },
  /** Beside what chooses the answer, not in it: each can be reached by itself. */
  sound: { position: 'absolute', start: 16, top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'box-none' },
  sign: { end: -10 },
});
