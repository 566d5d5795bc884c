import { StyleSheet, View } from 'react-native';

import { LoadingRows } from '@/ui';
import { column } from '@/ui/layout/column';

/** The shape of the rows that are on their way. */
export const InboxSkeleton = () => (
  <View style={styles.rows}>
    <LoadingRows picture={60} lines={['80%', 110]} />
  </View>
);

const styles = StyleSheet.create({
  rows: { ...column, paddingHorizontal: 12 },
});
