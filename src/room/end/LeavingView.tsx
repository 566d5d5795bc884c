import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { ChasingDots, Icon, Motion } from '@/ui';
import { COLOR } from '@/ui/theme';

/** The learner is on the way out, and the service hears of it: mostly at once, without a network after seconds. */
export function LeavingView() {
  const { t } = useTranslation();
  return (
    <View style={StyleSheet.absoluteFill} role="progressbar" aria-label={t('common.webLoading')}>
      <Motion isShown delay={150} style={styles.page}>
        <Icon icon="tavoLeave" size={160} />
        <ChasingDots size={24} color={COLOR.primary[500]} />
      </Motion>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 32, backgroundColor: COLOR.background[500] },
});
