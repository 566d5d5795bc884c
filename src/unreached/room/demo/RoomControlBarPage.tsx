import { StyleSheet, View } from 'react-native';

import { RoomTopicPanel } from '@/room/content/RoomTopicPanel';
import { RTopicInfoProvider } from '@/room/content/RTopicInfoProvider';
import { RoomStickerProvider } from '@/room/stickers/RoomStickerProvider';
import { ROOM_TYPE } from '@/shell/router';
import { Header, Screen } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useIsWide } from '@/ui/layout/useIsWide';
import { COLOR } from '@/ui/theme';

import { RoomControlBar } from './RoomControlBar';

/** The older controls beside the topic that they turn. */
export default function RoomControlBarPage() {
  const isWide = useIsWide();
  return (
    <RTopicInfoProvider>
      <RoomStickerProvider type={ROOM_TYPE.NORMAL_ROOM}>
        <Screen backgroundColor={COLOR.background[500]} contentContainerStyle={[styles.fill, isWide && styles.row]}>
          <View style={styles.fill}>
            <Header />
            <View style={[styles.fill, styles.topic]}>
              <RoomTopicPanel />
            </View>
          </View>
          <RoomControlBar />
        </Screen>
      </RoomStickerProvider>
    </RTopicInfoProvider>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row' },
  topic: { margin: 12, marginTop: 0, padding: SPACE.card, borderRadius: 20, backgroundColor: COLOR.white },
});
