import { StyleSheet, View } from 'react-native';

import { I18Text, Icon } from '@/ui';
import { INK } from '@/ui/theme';

/** Nothing to learn yet, and where words come from. */
export const NoCards = () => (
  <View style={styles.page}>
    <Icon icon="bookmark1" size={120} />
    <I18Text tx="vocabulary.bookmark_empty_1" role="heading" size="md" weight="medium" align="center" color={INK.gray} />
    <I18Text tx="vocabulary.bookmark_empty_2" align="center" color={INK.gray} style={styles.hint} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  hint: { maxWidth: 400 },
});
