import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/i18n';
import { I18Text, Icon, type IconName } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { useIsLow } from '@/ui/layout/useIsLow';

interface FormHeadProps {
  tx: TranslationKey;
  /** What Tavo has to say to this step. */
  icon?: IconName;
}

/** Tavo over a form's title. */
export function FormHead({ tx, icon = 'onlyLogo' }: FormHeadProps) {
  const isLogo = icon === 'onlyLogo';
  const isLow = useIsLow();
  return (
    <View style={styles.head}>
      {(isLogo || !isLow) && (
        <Icon icon={icon} size={isLogo ? 88 : 112} containerStyle={isLogo && isTablet && styles.logo} />
      )}
      <I18Text tx={tx} preset="heading" size="xl" role="heading" aria-level={1} align="center" />
    </View>
  );
}

const styles = StyleSheet.create({
  // The other pictures have as much air around Tavo, and a tablet the room for it.
  logo: { margin: 12 },
  // Of the room that a form leaves on a phone, a part stands above it.
  head: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
});
