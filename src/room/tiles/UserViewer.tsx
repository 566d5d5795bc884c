import { StyleSheet, View } from 'react-native';

import { useUserInfo } from '@/core/store/accessors';
import { I18Text } from '@/ui';
import { COLOR } from '@/ui/theme';

/** Under construction: the learner. With `fill` it takes the room that there is. */
export const UserViewer = (_props: { fill: boolean }) => (
  <View style={styles.tile}>
    <I18Text text={useUserInfo()?.name ?? ''} color={COLOR.white} />
  </View>
);

const styles = StyleSheet.create({
  tile: { flex: 1, borderRadius: 16, overflow: 'hidden', backgroundColor: COLOR.gray[800] },
});
