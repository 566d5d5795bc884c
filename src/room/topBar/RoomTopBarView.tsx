import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/i18n';
import { useRoom } from '@/realtime';
import { Icon } from '@/ui';

interface RoomTopBarViewProps {
  /** While nobody is to be seen there is room for it. */
  showTitle: boolean;
  support: () => void;
  report: () => void;
}

/** Under construction: the top of the room on a phone that stands. */
export function RoomTopBarView(_props: RoomTopBarViewProps) {
  const { t } = useTranslation();
  const { onCloseRoom } = useRoom();
  return (
    <View style={[styles.bar, { paddingTop: useSafeAreaInsets().top }]}>
      <Icon icon="back" accessibilityLabel={t('common.leaveRoom')} onPress={() => void onCloseRoom(true)} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', padding: 12 },
});
