import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { I18Text, ProgressBar } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { COLOR, INK } from '@/ui/theme';

import type { ExamState } from './Exam';

/** How far the learner has come. */
export function ExamProgress({ state: { currentIndex, questions } }: { state: ExamState }) {
  const { t } = useTranslation();
  const position = currentIndex + 1;
  return (
    <View style={styles.row}>
      <I18Text text={`${position}/${questions.length}`} weight="medium" color={INK.gray} />
      <View style={styles.bar}>
        <ProgressBar percent={(position / questions.length) * 100} label={t('common.review')} style={styles.track} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...paddedColumn, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  bar: { flex: 1 },
  track: { height: 10, borderRadius: 5, backgroundColor: COLOR.gray[200] },
});
