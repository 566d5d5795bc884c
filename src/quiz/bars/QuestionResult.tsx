/*
 * Shows a verdict as an icon and a phrase, which `type` picks from `verdictLooks`. A wrong verdict
 * also names the right answer below, in the same colour, if that is known.
 */
import { StyleSheet, View } from 'react-native';

import { I18Text, Icon } from '@/ui';

import { verdictLooks } from '../verdictLooks';

interface QuestionResultProps {
  type: keyof typeof verdictLooks;
  /**
   * Left undefined, a wrong verdict stands without this line. With a correct one it is ignored.
   */
  correctAnswer?: string;
}

/** What the service says to an answer. */
export function QuestionResult({ type, correctAnswer }: QuestionResultProps) {
  const { icon, tx, color } = verdictLooks[type];
  return (
    <View style={styles.result}>
      <View style={styles.verdict}>
        <Icon icon={icon} />
        <I18Text tx={tx} size="md" weight="bold" color={color} />
      </View>
      {type === 'wrong' && correctAnswer !== undefined && (
        <I18Text tx="quiz.is_correctAnswer" txOptions={{ answer: ` ${correctAnswer}` }} color={color} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  result: { gap: 6 },
  verdict: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
