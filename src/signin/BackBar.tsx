import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { useBackStep } from '@/shell/router';
import { Icon } from '@/ui';

const HEIGHT = 64;
const MARGIN = -4;
/** What it takes of a form's page. */
export const BACK_BAR = HEIGHT + MARGIN;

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
  // The arrow stands where it does in a header, the form where it does under one.
  bar: { alignSelf: 'stretch', alignItems: 'flex-start', height: HEIGHT, marginTop: MARGIN, marginHorizontal: -10 },
});
