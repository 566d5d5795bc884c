import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { minutesText } from '@/core/dates/minutesText';
import { useTranslation } from '@/i18n';
import { Header, I18Text, Icon, ProgressRow } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { useIsWide } from '@/ui/layout/useIsWide';
import { COLOR } from '@/ui/theme';

import { useQuiz } from '../attempt/QuizProvider';
import { useQuizWidth } from '../quizLayout';
import { TimerCircle } from './TimerCircle';

/** How far the learner is, and how much time is left. */
export function QuizTopbar({ onBack }: { onBack: () => void }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const width = useQuizWidth();
  const { userAnswers, totalQuestion, timeCount } = useQuiz();
  const progress = (
    <ProgressRow
      text={`${userAnswers.size} / ${totalQuestion}`}
      percent={totalQuestion && (userAnswers.size / totalQuestion) * 100}
      style={[styles.progress, { width }]}
    >
      <I18Text text={minutesText(timeCount)} role="timer" weight="medium" align="right" style={styles.clock} />
      <TimerCircle />
    </ProgressRow>
  );
  if (!useIsWide()) {
    return (
      <View style={styles.bar}>
        <Header hasLine title="Quiz" onBack={onBack} />
        <View style={styles.below}>{progress}</View>
      </View>
    );
  }
  return (
    <View style={[styles.bar, styles.row, { paddingTop: top, minHeight: HEIGHT + top }]}>
      <View style={styles.side}>
        <Icon icon="back" accessibilityLabel={t('common.back')} onPress={onBack} />
      </View>
      {progress}
      <View style={styles.side} />
    </View>
  );
}

/** On a tablet as high as the bars of other pages, on a phone held sideways lower. */
const HEIGHT = isTablet ? 64 : 52;

const styles = StyleSheet.create({
  bar: { backgroundColor: COLOR.white },
  below: { paddingHorizontal: SPACE.page },
  row: { flexDirection: 'row', alignItems: 'center' },
  /** Above the card, from edge to edge. */
  progress: { flexShrink: 1 },
  side: { flex: 1, minWidth: 52, alignItems: 'flex-start', paddingHorizontal: 14 },
  /** As wide as the widest: a "1" must not move what stands before it. */
  clock: { minWidth: 46 },
});
