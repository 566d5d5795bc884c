import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/i18n';
import { I18Text, Icon } from '@/ui';
import { COLOR } from '@/ui/theme';

interface NobodyViewProps {
  tx?: TranslationKey;
  /** In place of `tx`. */
  text?: string;
  noteTx?: TranslationKey;
}

/** In place of people. Others may follow below. */
export const NobodyView = ({ tx, text, noteTx }: NobodyViewProps) => (
  <View style={styles.view}>
    <Icon icon="multiuser" size={64} />
    <View style={styles.texts}>
      <I18Text tx={tx} text={text} role="heading" size="md" weight="medium" align="center" />
      {noteTx && <I18Text tx={noteTx} color={COLOR.gray[700]} align="center" />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  view: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 24,
    paddingVertical: 40,
  },
  texts: { gap: 4, maxWidth: 400 },
});
