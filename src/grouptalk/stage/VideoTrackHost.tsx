import { StyleSheet, View } from 'react-native';

import type { GroupMember } from '@/core/model/communityRoom';
import { isTablet } from '@/ui/layout/deviceLayout';
import { useScreenSize } from '@/ui/layout/useScreenSize';

import { MemberTile } from './MemberTile';
import { TableSlideOrOutline } from './TableSlideOrOutline';

const SHAPE = 1.8;

/** The host, as long as the camera is on. On tablets the topic stands beside. */
export function VideoTrackHost({ host }: { host?: GroupMember }) {
  const { width, height } = useScreenSize();
  // In a low window the speakers below stay in sight.
  const half = { width: Math.min(width / 2 - 32, (height / 2) * SHAPE), aspectRatio: SHAPE };
  return (
    <View style={styles.row}>
      {host && (
        <View style={isTablet ? half : styles.whole}>
          <MemberTile member={host} shape={SHAPE} />
        </View>
      )}
      {isTablet && <TableSlideOrOutline style={half} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16, paddingHorizontal: 8 },
  whole: { flex: 1 },
});
