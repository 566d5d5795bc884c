import { StyleSheet, View } from 'react-native';

import { I18Text } from '@/ui';
import { COLOR, paint } from '@/ui/theme';

const { backgroundColor, color } = paint(COLOR.red[600]);

export const ChatBadge = ({ count }: { count: number }) => (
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
