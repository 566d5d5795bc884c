import { StyleSheet, View } from 'react-native';

import { LoadingRows } from '@/ui';

/** The shape of the rows that are on their way. */
export const InboxSkeleton = () => (
  <View style={styles.rows}>
    <LoadingRows picture={60} lines={['80%', 110]} />
  </View>
);

const styles = StyleSheet.create({
  rows: { width: '100%', maxWidth: 720, alignSelf: 'center', paddingHorizontal: 16 },
});
