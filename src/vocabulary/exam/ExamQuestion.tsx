import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { Id } from '@/core/model/Id';
import { $notifier } from '@/core/notices';
import { renewQueries } from '@/core/queries/renewQueries';
import { KeyboardScrollView, useReadInFront } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { SPACE } from '@/ui/layout/space';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { choosesAtOnce } from '@/ui/touch/choosesAtOnce';

import { LargeText } from '../practice/LargeText';
import { type ExamState, lookOf, questionOf } from './Exam';
import { FOOT } from './ExamFoot';
import { ExamOption } from './ExamOption';

interface ExamQuestionProps {
  state: ExamState;
  /** Fails when the answer couldn't be judged. */
  onChoose: (option: Id) => Promise<void>;
}

/** The question on show, and its options. */
export function ExamQuestion({ state, onChoose }: ExamQuestionProps) {
  const heading = useReadInFront(true);
  const navigation = useNavigation();
  const { width } = useScreenSize();
  const question = questionOf(state);
  if (!question) return null;
  const choose = async (option: Id) => {
    try {
      await onChoose(option);
    } catch (error) {
      // Whoever has left the exam meanwhile can't answer again.
      if (navigation.isFocused()) $notifier.errorMessage(error);
    }
    // They see the result already, and there the answer counts, too.
    void renewQueries(['Practice_Result']);
  };
  return (
    <KeyboardScrollView style={styles.scroller} contentContainerStyle={styles.content}>
      <View ref={heading} accessible role="heading" aria-level={2} style={styles.question}>
        <LargeText text={question.content} room={width - 2 * Number(paddedColumn.paddingHorizontal)} />
      </View>
      <View role="radiogroup" {...choosesAtOnce} aria-label={question.content} style={styles.options}>
        {question.options.map(({ id, content }) => (
          <ExamOption
            key={id}
            content={content}
            look={lookOf(id, state)}
            isChosen={id === state.chosen}
            isOff={state.chosen !== undefined}
            onPress={() => void choose(id)}
          />
        ))}
      </View>
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({
  scroller: { flex: 1 },
  content: { ...paddedColumn, flexGrow: 1, paddingTop: 16, paddingBottom: 16 + FOOT, gap: 24 },
  question: { flexGrow: 1, justifyContent: 'center' },
  options: { gap: SPACE.blocks },
});
