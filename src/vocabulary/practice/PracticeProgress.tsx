import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { I18Text, ProgressBar } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { COLOR } from '@/ui/theme';

/** How far the learner has come, among cards or questions. */
export function PracticeProgress({ index, count }: { index: number; count: number }) {
  const { t } = useTranslation();
  const position = index + 1;
  return (
    <View style={styles.row}>
      <I18Text text={`${position}/${count}`} weight="medium" />
      <View style={styles.bar}>
        <ProgressBar
          percent={(position / count) * 100}
          label={t('common.learning_progress')}
          style={styles.track}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...paddedColumn, flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 16 },
  bar: { flex: 1 },
  track: { height: 10, borderRadius: 5, backgroundColor: COLOR.gray[200] },
});
