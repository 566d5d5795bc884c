import { StyleSheet, View } from 'react-native';

import { COLOR, paint } from '../theme';
import { I18Text } from './I18Text';

const { backgroundColor, color } = paint(COLOR.red[600]);

/** How many wait, at the corner of what leads there. */
export const CountBadge = ({ count }: { count: number }) => (
  <View style={styles.badge}>
    <I18Text text={String(count)} size="xxs" weight="medium" color={color} />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -4,
    end: -4,
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    borderRadius: 10,
    backgroundColor,
  },
});
