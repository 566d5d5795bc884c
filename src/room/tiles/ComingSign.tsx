import { StyleSheet, View } from 'react-native';

import { isTablet } from '@/ui/layout/deviceLayout';
import { Pulse } from '@/ui/motion/Pulse';
import { COLOR } from '@/ui/theme';

/** In the place of a face that is on its way. */
export const ComingSign = () => (
  <View style={styles.disc}>
    <Pulse size={SIZE} color={COLOR.primary[500]} />
  </View>
);

const SIZE = isTablet ? 80 : 56;

const styles = StyleSheet.create({
  disc: { borderRadius: SIZE / 2, backgroundColor: `${COLOR.primary[500]}33` },
});
