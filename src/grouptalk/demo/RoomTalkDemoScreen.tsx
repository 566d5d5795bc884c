import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { serviceClock } from '@/core/http';
import { DemoGroupTalk } from '@/core/model/demoGroupTalk';
import { HeaderTime } from '@/shell/header';
import { Header, KeyboardScrollView, Screen } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { ControlRoom } from '../controls/ControlRoom';
import { stageGround } from '../stage/stageGround';
import { DemoSpeaker } from './DemoSpeaker';
import { DemoVideo } from './DemoVideo';

/** What a group room is like. */
export default function RoomTalkDemoScreen() {
  const [startAt] = useState(() => Math.floor(serviceClock.now() / 1000));
  const [height, setHeight] = useState(0);
  const [top, setTop] = useState(0);
  // On a tablet two rows end above the bar, unless they would be very small.
  const row = Math.max((height - top - GAP - BOTTOM) / 2, 150);
  return (
    <Screen backgroundColor={COLOR.gray[900]} statusBarStyle="light" contentContainerStyle={[styles.page, stageGround]}>
      <Header color={COLOR.white}>
        <View style={styles.time}>
          <HeaderTime color={COLOR.white} startAt={startAt} />
        </View>
      </Header>
      <KeyboardScrollView
        onLayout={({ nativeEvent: { layout } }) => setHeight(layout.height)}
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        <DemoVideo url={DemoGroupTalk.url_video} />
        <View
          onLayout={({ nativeEvent: { layout } }) => setTop(layout.y)}
          style={[
            styles.speakers,
            isTablet && (height > 0 && top > 0 ? { maxWidth: 5 * row + GAP } : styles.unmeasured),
          ]}
        >
          {DemoGroupTalk.speakers.map((speaker) => (
            <View key={speaker.user_id} style={styles.speaker}>
              <DemoSpeaker {...speaker} />
            </View>
          ))}
        </View>
      </KeyboardScrollView>
      <ControlRoom />
    </Screen>
  );
}

const GAP = 8;
const BOTTOM = 8;

const styles = StyleSheet.create({
  page: { flex: 1 },
  time: { alignItems: 'center' },
  content: { alignItems: 'center', gap: SPACE.blocks, paddingBottom: BOTTOM },
  speakers: {
    width: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    padding: GAP / 2,
  },
  unmeasured: { opacity: 0 },
  /** Each with half a gap around it. */
  speaker: { width: isTablet ? '20%' : '33.33%', padding: GAP / 2 },
});
