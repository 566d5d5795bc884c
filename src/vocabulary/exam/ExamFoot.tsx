import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { I18Text, Icon, MainButton } from '@/ui';
import { TapShield } from '@/ui/guard';
import { paddedColumn } from '@/ui/layout/column';
import { COLOR, INK } from '@/ui/theme';

import { type ExamState, isRight, questionOf } from './Exam';

interface ExamFootProps {
  state: ExamState;
  onContinue: () => void;
}

/** The verdict in words, and the way on. It lies over the end of the page: no option moves under a finger. */
export function ExamFoot({ state, onContinue }: ExamFootProps) {
  const { t } = useTranslation();
  const { chosen, verdict, currentIndex } = state;
  const isGood = isRight(state);
  const right = questionOf(state)?.options.find(({ id }) => id === verdict?.correct_answer);
  return (
    <View pointerEvents="box-none" style={[styles.foot, chosen !== undefined && styles.filled]}>
      <View role="status" aria-live="polite" style={styles.verdict}>
        {isGood !== undefined && (
          <View style={styles.word}>
            <Icon icon={isGood ? 'qcheck' : 'qwrong'} size={24} />
            <I18Text
              tx={isGood ? 'quiz.correct' : 'quiz.wrong'}
              size="md"
              weight="bold"
              color={isGood ? INK.green : INK.red}
            />
          </View>
        )}
        {isGood === false && right && (
          <I18Text text={`${t('quiz.correctAnswer')}: ${right.content}`} align="center" size="xs" numberOfLines={2} />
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

/** The room that the page leaves under its last option. */
export const FOOT = 132;

const styles = StyleSheet.create({
  foot: {
    ...paddedColumn,
    minHeight: FOOT,
    marginTop: -FOOT,
    justifyContent: 'flex-end',
    gap: 12,
    paddingTop: 8,
    paddingBottom: 16,
  },
  filled: { backgroundColor: COLOR.white },
  word: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  verdict: { alignItems: 'center', gap: 2 },
});
