import { StyleSheet, View } from 'react-native';

import { COLOR } from '../theme';

/** A line between the rows of a card. */
export const Divider = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: COLOR.gray[150], zIndex: -2 },
});
