/*
 * Sets an icon beside a translated heading. The text may shrink, since otherwise a long
 * translation would push past the side padding of the page instead of wrapping.
 */
import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/i18n';
import { I18Text, Icon, type IconName } from '@/ui';
import { SPACE } from '@/ui/layout/space';

export const SectionTitle = ({ icon, tx }: { icon: IconName; tx: TranslationKey }) => (
  <View style={styles.title}>
    <Icon icon={icon} size={24} />
    <I18Text tx={tx} role="heading" size="md" weight="medium" style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: SPACE.page },
  text: { flexShrink: 1 },
});
