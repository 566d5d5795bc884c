/*
 * Shows an answer as text, with a button for its recording if there is one. The button is a
 * sibling of `AnswerTouch` and lies over its start, where padding keeps the words clear of it.
 * Playing the recording therefore doesn't choose the answer.
 */
import { StyleSheet, View } from 'react-native';

import { I18Text } from '@/ui';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';

import { type AnswerProps, AnswerTouch } from './AnswerTouch';
import { QuizSoundButton } from './QuizSoundButton';
import { useQuestionSound } from './useQuestionSound';

/** The recording's button and the gap beside it. */
const SOUND = 36;

/** An answer in words. */
export function QuizAnswerRow(props: AnswerProps) {
  const { title, sound } = props.answer;
  const { showSound, onPlay, isPlaying } = useQuestionSound(sound);
  const isZoomed = useIsZoomed();
  // Also where the recording's button starts, so both must use the same value. With a recording,
  // the words start at 16 + 36 = 52, or zoomed at 8 + 36 = 44.
  const edge = isZoomed ? 8 : 16;
  return (
    <View style={styles.place}>
      <AnswerTouch
        {...props}
        style={[styles.row, { paddingEnd: edge, paddingStart: showSound ? edge + SOUND : edge }]}
        signStyle={styles.sign}
      >
        <I18Text text={title} size={isZoomed ? 'sm' : 'md'} />
      </AnswerTouch>
      {showSound && (
        <View style={[styles.sound, { start: edge }]}>
          <QuizSoundButton text={title} isPlaying={isPlaying} onPress={() => void onPlay()} />
        </View>
      )}
    </View>
  );
}

/**
 * The strip around the button spans the row's full height to centre it. `box-none` lets touches
 * above and below the button through to the answer underneath.
 */
const styles = StyleSheet.create({
  place: { flex: 1 },
  row: { flexGrow: 1, justifyContent: 'center', paddingVertical: 12 },
  /** Beside what chooses the answer, not in it: each can be reached by itself. */
  sound: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'box-none' },
  sign: { end: -10 },
});
