import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { I18Text, MainButton } from '@/ui';
import { TapShield } from '@/ui/guard';
import { paddedColumn } from '@/ui/layout/column';
import { INK } from '@/ui/theme';

import { type ExamState, isRight, questionOf } from './Exam';

interface ExamFootProps {
  state: ExamState;
  onContinue: () => void;
}

/** The verdict in words, and the way on. It has its room from the start: no option moves under a finger. */
export function ExamFoot({ state, onContinue }: ExamFootProps) {
  const { t } = useTranslation();
  const { chosen, verdict, currentIndex } = state;
  const isGood = isRight(state);
  const right = questionOf(state)?.options.find(({ id }) => id === verdict?.correct_answer);
  return (
    <View style={styles.foot}>
      <View role="status" aria-live="polite" style={styles.verdict}>
        {isGood !== undefined && (
          <I18Text tx={isGood ? 'quiz.correct' : 'quiz.wrong'} weight="bold" color={isGood ? INK.green : INK.red} />
        )}
        {isGood === false && right && (
          <I18Text text={`${t('quiz.correctAnswer')}: ${right.content}`} align="center" size="xs" numberOfLines={1} />
        )}
      </View>
      {chosen !== undefined && (
        <MainButton tx="common.continue" look="blue" isLoading={!verdict} onPress={onContinue} />
      )}
      {/* Option and button come where the other one was: a double tap answers nothing, and skips no verdict. */}
      <TapShield of={`${currentIndex} ${chosen}`} isUnderFinger />
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { ...paddedColumn, minHeight: 132, justifyContent: 'flex-end', gap: 12, paddingTop: 8, paddingBottom: 16 },
  verdict: { alignItems: 'center', gap: 2 },
});
