import { setAudioModeAsync } from 'expo-audio';
import { useKeepAwake } from 'expo-keep-awake';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppConfiguration } from '@/core/store/accessors';
import { ROOM_TYPE, useParams } from '@/shell/router';
import { I18Text, Screen } from '@/ui';
import { useIsWide } from '@/ui/layout/useIsWide';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { COLOR } from '@/ui/theme';

import { RoomStickerProvider } from '../stickers/RoomStickerProvider';
import { DemoControlBar } from './DemoControlBar';
import { SlideViewDemo } from './SlideViewDemo';
import { TopBarRoomDemoView } from './TopBarRoomDemoView';
import { useRecording } from './useRecording';
import { VideoTile } from './VideoTile';

/** Seconds, as long as nobody knows better. */
const USUAL_LENGTH = 1500;

/** A recorded lesson, to see how one goes. */
export default function RoomDemo() {
  const { modURL, userURL, topicTitle, topicID } = useParams('RoomDemo');
  const { TAVO_COLLAB_URL: site = '' } = useAppConfiguration();
  const isWide = useIsWide();
  const { height } = useScreenSize();
  const [expiredIn, setExpiredIn] = useState(USUAL_LENGTH);
  const teacher = useRecording(modURL);
  const learner = useRecording(userURL);
  // A browser may refuse: then there is nothing to give back either.
  useKeepAwake('demo', { suppressDeactivateWarnings: true });
  useEffect(() => {
    setAudioModeAsync({ playsInSilentMode: true, shouldPlayInBackground: false }).catch(() => undefined);
  }, []);

  const play = () => {
    teacher.play();
    learner.play();
  };
  // One above the other they share the height that the bars leave.
  const width = Math.min(240, ((height - OTHERS) / 2) * 0.75);
  const tile = isWide ? { width } : styles.fill;
  return (
    <RoomStickerProvider type={ROOM_TYPE.NORMAL_ROOM}>
      <Screen contentContainerStyle={styles.fill}>
        <TopBarRoomDemoView expiredIn={expiredIn} />
        <View style={[styles.fill, isWide && styles.row]}>
          <View style={[styles.people, isWide && { width: width + 24 }]}>
            <I18Text text={topicTitle} weight="medium" numberOfLines={2} color={COLOR.white} role="heading" />
            <View style={[styles.tiles, !isWide && styles.row]}>
              <VideoTile
                player={teacher}
                name="Teacher Amy"
                isTeacher
                style={tile}
                onLoad={(duration) => setExpiredIn(duration || USUAL_LENGTH)}
              />
              <VideoTile player={learner} name="Ben" style={tile} />
            </View>
          </View>
          <SlideViewDemo
            url={`${site}/demo?platform=android&topic_id=${topicID}`}
            label={topicTitle}
            loadDone={play}
          />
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
