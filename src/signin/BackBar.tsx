import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { useBackStep } from '@/shell/router';
import { Icon } from '@/ui';

/** The way back from one step of a form, by the arrow or the back key. */
export function BackBar({ onBack }: { onBack: () => void }) {
  const { t } = useTranslation();
  useBackStep(onBack);
  return (
    <View style={styles.bar}>
      <Icon icon="back" accessibilityLabel={t('common.back')} onPress={onBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Arrow and title stand where they do under a header.
  bar: { alignItems: 'flex-start', height: 48, marginTop: -4 },
});
