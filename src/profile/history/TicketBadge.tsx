import { StyleSheet } from 'react-native';

import { Chip } from '@/ui';
import { COLOR } from '@/ui/theme';

/** The sessions that a lesson or a booking has cost, at the end of its line. */
export const TicketBadge = ({ text }: { text: string }) => (
  <Chip text={text} fill={COLOR.gray[100]} ink={COLOR.gray[700]} style={styles.badge} />
);

const styles = StyleSheet.create({
  badge: { alignSelf: 'center', marginStart: 'auto' },
});
