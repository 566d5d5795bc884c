import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useStateOf } from '@/core/State';
import { useAppSelector } from '@/core/store/store';
import { Guard, useFocusKept } from '@/ui';

import { useGroupTalkSelectors } from '../roles';
import { camera } from '../services';
import { MemberTile } from './MemberTile';
import { EDGE, GUTTER } from './spacing';
import { stageOf } from './stageOf';
import { VideoTrackHost } from './VideoTrackHost';

/** The speakers, the host's picture above them. */
export const VideoTrackUser = memo(function VideoTrackUser({ width }: { width: number }) {
  useFocusKept();
  const speakers = useAppSelector(({ groupTalk }) => groupTalk.speakers);
  const { userId: me, ownerId } = useGroupTalkSelectors();
  const inVoice = useStateOf(camera.userIds);
  const seen = useStateOf(camera.userIdsEnabledCamera);
  const { host, others } = stageOf({
    speakers,
    ownerId,
    isIn: (userId) => userId === me || inVoice.includes(userId),
    isSeen: (userId) => seen.includes(userId === me ? 0 : userId),
  });
  const columns = columnsIn(width);
  const cell = { width: `${100 / columns}%` } as const;
  return (
    <ScrollView style={styles.fill} contentContainerStyle={styles.page}>
      <VideoTrackHost host={host} width={width} />
      <View style={styles.grid}>
        {others.map((member) => (
          <View key={member.userId} style={[styles.cell, cell]}>
            <Guard of={member}>
              <MemberTile member={member} shape={1} faceSize={width / columns < 160 ? 56 : 80} />
            </Guard>
          </View>
        ))}
      </View>
    </ScrollView>
  );
});

/** Three on a phone, six on a tablet. */
const columnsIn = (width: number): number => Math.min(6, Math.max(2, Math.round(width / 125)));

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { padding: EDGE },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  cell: { padding: GUTTER },
});
