import { StyleSheet, View } from 'react-native';

import { I18Text } from '@/ui';
import { COLOR, paint } from '@/ui/theme';

const { backgroundColor, color } = paint(COLOR.gray[100], COLOR.gray[700]);

/** The sessions that a lesson or a booking has cost, at the end of its line. */
export const TicketBadge = ({ text }: { text: string }) => (
  <View style={styles.badge}>
    <I18Text text={text} size="xs" weight="medium" color={color} />
  </View>
);

const styles = StyleSheet.create({
  badge: { marginStart: 'auto', borderRadius: 12, paddingHorizontal: 10, paddingVertical: 3, backgroundColor },
});
