import { useKeepAwake } from 'expo-keep-awake';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppConfiguration } from '@/core/store/accessors';
import { ROOM_TYPE, useParams } from '@/shell/router';
import { I18Text, Screen } from '@/ui';
import { useIsWide } from '@/ui/layout/useIsWide';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { COLOR } from '@/ui/theme';
import { useRecording } from '@/ui/video/useRecording';

import { RoomStickerProvider } from '../stickers/RoomStickerProvider';
import { DemoControlBar } from './DemoControlBar';
import { SlideViewDemo } from './SlideViewDemo';
import { TopBarRoomDemoView } from './TopBarRoomDemoView';
import { VideoTile } from './VideoTile';

/** As long as nobody knows better. */
const USUAL_SECONDS = 1500;

/** A recorded lesson, to see how one goes. */
export default function RoomDemo() {
  const { modURL, userURL, topicTitle, topicID } = useParams('RoomDemo');
  const { TAVO_COLLAB_URL: site = '' } = useAppConfiguration();
  const isWide = useIsWide();
  const { height } = useScreenSize();
  const [expiredIn, setExpiredIn] = useState(USUAL_SECONDS);
  const teacher = useRecording(modURL);
  const learner = useRecording(userURL);
  // A browser may refuse: then there is nothing to give back either.
  useKeepAwake('demo', { suppressDeactivateWarnings: true });

  const play = () => {
    // At its end a recording would begin anew.
    for (const player of [teacher, learner]) if (player.currentTime < player.duration) player.play();
  };
  // Beside the page they stand one above the other, where the bars leave the height for two.
  const room = height - OTHERS;
  const isStacked = isWide && room > 300;
  const width = Math.min(240, (isStacked ? room / 2 : room) * 0.75);
  const tile = isWide ? { width } : styles.fill;
  const people = isWide && { width: (isStacked ? width : 2 * width + 8) + 24 };
  return (
    <RoomStickerProvider type={ROOM_TYPE.NORMAL_ROOM}>
      <Screen contentContainerStyle={styles.fill}>
        <TopBarRoomDemoView expiredIn={expiredIn} />
        <View style={[styles.fill, isWide && styles.row]}>
          {/* Some browsers start no sound by themselves. Whoever sees still faces touches them. */}
          <View onPointerDown={play} style={[styles.people, people]}>
            <I18Text
              text={topicTitle}
              weight="medium"
              numberOfLines={2}
              color={COLOR.white}
              role="heading"
              aria-level={1}
            />
            <View style={[styles.tiles, !isStacked && styles.row]}>
              <VideoTile
                player={teacher}
                name="Teacher Amy"
                isTeacher
                style={tile}
                onLoad={(duration) => setExpiredIn(duration || USUAL_SECONDS)}
              />
              <VideoTile player={learner} name="Ben" style={tile} />
            </View>
          </View>
          <SlideViewDemo url={`${site}/demo?platform=android&topic_id=${topicID}`} label={topicTitle} loadDone={play} />
        </View>
        <DemoControlBar />
      </Screen>
    </RoomStickerProvider>
  );
}

/** The two bars, the title and the gaps. */
const OTHERS = 200;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row' },
  people: { gap: 8, padding: 12, paddingTop: 4, backgroundColor: COLOR.gray[900] },
  tiles: { gap: 8 },
});
