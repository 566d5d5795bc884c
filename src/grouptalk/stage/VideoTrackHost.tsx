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
}

/** The large places above the speakers: for the host while the camera is on, and for the topic. */
export function VideoTrackHost({ host, hasTopic, width }: VideoTrackHostProps) {
  const { height } = useScreenSize();
  const place = (width - 2 * EDGE) / (host && hasTopic ? 2 : 1) - 2 * GUTTER;
  // In a low window the speakers below stay in sight.
  const frame = { width: Math.min(place, (height / 2) * SHAPE), aspectRatio: SHAPE, margin: GUTTER };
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
