import { StyleSheet, View } from 'react-native';

import { I18Text } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

/** In the place of the button that would open a level's course. */
export const ComingSoon = () => (
  <View style={styles.pill}>
    <I18Text text="Comming soon" size="xs" weight="medium" color={INK.gray} />
  </View>
);

const styles = StyleSheet.create({
  pill: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: COLOR.gray[400],
    backgroundColor: COLOR.white,
  },
});
