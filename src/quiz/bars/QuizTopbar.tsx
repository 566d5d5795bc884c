import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { Divider, I18Text, Icon, ProgressBar } from '@/ui';
import { column } from '@/ui/layout/column';
import { useIsWide } from '@/ui/layout/useIsWide';
import { COLOR } from '@/ui/theme';

import { useQuiz } from '../attempt/QuizProvider';
import { clockText } from './clockText';
import { TimerCircle } from './TimerCircle';

/** How far the learner is, and how much time is left. */
export function QuizTopbar({ onBack }: { onBack: () => void }) {
  const { t } = useTranslation();
  const { userAnswers, totalQuestion, timeCount } = useQuiz();
  const isWide = useIsWide();
  const back = <Icon icon="back" accessibilityLabel={t('common.back')} onPress={onBack} containerStyle={styles.back} />;
  return (
    <>
      {!isWide && (
        <>
          <View style={styles.head}>
            {back}
            <I18Text text="Quiz" role="heading" size="md" weight="medium" align="center" style={styles.title} />
            <View style={styles.back} />
          </View>
          <Divider />
        </>
      )}
      <View style={styles.row}>
        {isWide && back}
        <View style={styles.middle}>
          <View style={[column, styles.numbers]}>
            <I18Text text={`${userAnswers.size} / ${totalQuestion}`} weight="medium" />
            <View style={styles.progress}>
              <ProgressBar
                label={t('common.learning_progress')}
                percent={totalQuestion && (userAnswers.size / totalQuestion) * 100}
                style={styles.track}
              />
            </View>
            <I18Text text={clockText(timeCount)} role="timer" weight="medium" align="right" style={styles.clock} />
            <TimerCircle />
          </View>
        </View>
        {isWide && <View style={styles.back} />}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingHorizontal: 14 },
  back: { width: 24 },
  title: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingHorizontal: 14, gap: 14 },
  middle: { flex: 1 },
  numbers: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  progress: { flex: 1 },
  track: { height: 8, backgroundColor: COLOR.gray[200] },
  /** As wide as the widest: a "1" must not move what stands before it. */
  clock: { minWidth: 46 },
});
