import { StyleSheet, View } from 'react-native';

import { $router } from '@/shell/router';
import { I18Text, MainButton } from '@/ui';
import { COLOR } from '@/ui/theme';

import type { RoomEndInfo } from './roomEndInfo';

/** Under construction: why the lesson is over, and the way on. */
export const RoomEndView = (_props: RoomEndInfo) => (
  <View style={styles.card}>
    <I18Text tx="common.roomEndedTitle" size="lg" weight="bold" role="alert" />
    <MainButton tx="common.leave" onPress={$router.popToRoot} />
  </View>
);

const styles = StyleSheet.create({
  card: { marginTop: 'auto', gap: 16, padding: 24, backgroundColor: COLOR.white },
});
