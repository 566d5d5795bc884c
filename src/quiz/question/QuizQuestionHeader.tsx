import { StyleSheet, View } from 'react-native';

import type { QuizQuestion } from '@/core/model/quizRecords';
import { I18Text, useReadInFront } from '@/ui';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';

import { QuizSoundButton } from './QuizSoundButton';
import { useQuestionSound } from './useQuestionSound';

/** What is asked, to hear and to read. */
export function QuizQuestionHeader({ q: { title, sound } }: { q: QuizQuestion }) {
  const { showSound, onPlay, isPlaying } = useQuestionSound(sound);
  const heading = useReadInFront(true);
  return (
    <View style={styles.header}>
      {showSound && (
        <View style={styles.sound}>
          <QuizSoundButton text={title} isPlaying={isPlaying} onPress={() => void onPlay()} />
        </View>
      )}
      <View ref={heading} accessible role="heading" aria-level={2} style={styles.title}>
        <I18Text text={title} size={useIsZoomed() ? 'md' : 'xl'} weight="medium" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** At 200 % zoom the title goes below its recording. */
  header: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  /** As high as the first line of the title. */
  sound: { height: 32, justifyContent: 'center' },
  title: { flexGrow: 1, flexShrink: 1, flexBasis: 160 },
});
