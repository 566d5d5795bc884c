import { memo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useStateOf } from '@/core/State';
import { useAppSelector } from '@/core/store/store';
import { Guard, useFocusKept } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { useScreenSize } from '@/ui/layout/useScreenSize';

import { useGroupTalkSelectors } from '../roles';
import { camera } from '../services';
import { MemberTile } from './MemberTile';
import { RoomTitle } from './RoomTitle';
import { EDGE, GUTTER } from './spacing';
import { stageOf } from './stageOf';
import { usePanel } from './usePanel';
import { VideoTrackHost } from './VideoTrackHost';

/** A smaller tile has no place for a name. */
const LEAST = 96;

/** Everybody who speaks. Above them the host's picture, and on tablets the topic, or else the room's name. */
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
  const panel = usePanel();
  const hasPanel = panel !== undefined && panel !== 'offer';
  const hasTopic = hasPanel && isTablet;
  const columns = columnsIn(width, host || hasTopic ? undefined : others.length);
  const [height, setHeight] = useState(0);
  const [title, setTitle] = useState(0);
  const above = 2 * EDGE + (hasPanel ? 0 : title);
  // In a low window a whole tile still fits, also below the title.
  const half = useScreenSize().height / 2;
  const most = height > 0 ? Math.min(half, Math.max(LEAST, height - above)) : half;
  const cell = { width: `${100 / columns}%`, maxWidth: most } as const;
  const rows = Math.ceil(others.length / columns) * Math.min((width - 2 * EDGE) / columns, most);
  const taken = above + rows;
  return (
    <ScrollView
      // Behind another page it has no size.
      onLayout={({ nativeEvent: { layout } }) => setHeight((before) => layout.height || before)}
      style={styles.fill}
      contentContainerStyle={[styles.page, hasPanel && !isTablet && styles.underTopic]}
    >
      {!hasPanel && <RoomTitle onLayout={({ nativeEvent: { layout } }) => setTitle(layout.height)} />}
      {height > 0 && <VideoTrackHost host={host} hasTopic={hasTopic} width={width} height={height - taken} />}
      <View style={styles.grid}>
        {others.map((member) => (
          <View key={member.userId} style={[styles.cell, cell]}>
            <Guard of={member}>
              <MemberTile member={member} />
            </Guard>
          </View>
        ))}
      </View>
    </ScrollView>
  );
});

/** Tiles in a row: three on a phone, six on a tablet. If nothing stands above them, few people get larger ones. */
function columnsIn(width: number, count = Infinity): number {
  const most = Math.min(6, Math.max(2, Math.round(width / 125)));
  return Math.min(most, Math.max(Math.ceil(most / 2), count));
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flexGrow: 1, justifyContent: 'center', padding: EDGE },
  underTopic: { justifyContent: 'flex-start' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  cell: { padding: GUTTER },
});
