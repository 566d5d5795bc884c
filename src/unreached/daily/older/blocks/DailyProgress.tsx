import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { I18Text, ProgressBar } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { DAILY_SCREEN_GAP } from '@/ui/layout/useMaxDimensions';
import { COLOR } from '@/ui/theme';

/** How many lessons of the course are done. */
export function DailyProgress({ current, max }: { current: number; max: number }) {
  const { t } = useTranslation();
  const text = `${t('daily.lessons')} (${current}/${max})`.trim();
  return (
    <View style={styles.card}>
      <I18Text text={text} weight="medium" />
      <ProgressBar percent={max > 0 ? (100 * current) / max : 0} label={text} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginHorizontal: SPACE.page,
    marginBottom: DAILY_SCREEN_GAP,
    borderRadius: 16,
    padding: SPACE.card,
    backgroundColor: COLOR.background[500],
  },
});
