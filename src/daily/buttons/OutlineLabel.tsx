import { StyleSheet, View } from 'react-native';

import { I18Text, Icon } from '@/ui';
import { INK } from '@/ui/theme';

/** Says on a topic's card that there is an outline to read. */
export const OutlineLabel = ({ size, color }: { size: number; color?: string }) => (
  <View style={styles.row}>
    <Icon icon="outline" size={16} color={color} />
    <I18Text text="Outline" size={size} color={color ?? INK.orange} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
