import { StyleSheet, View } from 'react-native';

import { useBackStep } from '@/shell/router';
import { useTranslation } from '@/i18n';
import { Icon, Motion } from '@/ui';

import { CodeStep } from './CodeStep';
import type { useCodeCheck } from './useCodeCheck';

/** Takes the place of the form that has asked for a code, and leads back to it. */
export function CodePage({ check }: { check: ReturnType<typeof useCodeCheck> }) {
  const { t } = useTranslation();
  useBackStep(check.back);
  return (
    <Motion isShown from="fade" style={styles.page}>
      <View style={styles.bar}>
        <Icon icon="back" accessibilityLabel={t('common.back')} onPress={check.back} />
      </View>
      <CodeStep
        phone={check.sent?.phone ?? ''}
        resends={check.resends}
        isBusy={check.isConfirming}
        onConfirm={check.confirm}
        onResend={check.resend}
      />
    </Motion>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12 },
  bar: { alignItems: 'flex-start' },
});
