import { StyleSheet, View } from 'react-native';

import type { GroupMember } from '@/core/model/communityRoom';
import { useScreenSize } from '@/ui/layout/useScreenSize';

import { MemberTile } from './MemberTile';
import { EDGE, GUTTER } from './spacing';
import { TableSlideOrOutline } from './TableSlideOrOutline';

const SHAPE = 1.8;

interface VideoTrackHostProps {
  host?: GroupMember;
  /** On tablets the topic stands here, beside the host. */
  hasTopic: boolean;
  /** Of the stage. */
  width: number;
  /** What the speakers below leave. */
  height: number;
}

/** The large places above the speakers: for the host while the camera is on, and for the topic. */
export function VideoTrackHost({ host, hasTopic, width, height }: VideoTrackHostProps) {
  const screen = useScreenSize();
  const place = (width - 2 * EDGE) / (host && hasTopic ? 2 : 1) - 2 * GUTTER;
  // The speakers below stay in sight, unless they are so many that this would be small.
  const most = Math.min(Math.max(height - 2 * GUTTER, screen.height / 3), screen.height / 2);
  const frame = { width: Math.min(place, most * SHAPE), aspectRatio: SHAPE, margin: GUTTER };
  return (
    <View style={styles.row}>
      {host && (
        <View style={frame}>
          <MemberTile member={host} shape={SHAPE} />
        </View>
      )}
      {hasTopic && <TableSlideOrOutline style={frame} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
});
