import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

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
  const [startAt] = useState(() => Date.now() / 1000);
  return (
    <Screen backgroundColor={COLOR.gray[900]} statusBarStyle="light" contentContainerStyle={[styles.page, stageGround]}>
      <Header color={COLOR.white}>
        <View style={styles.time}>
          <HeaderTime color={COLOR.white} startAt={startAt} />
        </View>
      </Header>
      <KeyboardScrollView style={styles.page} contentContainerStyle={styles.content}>
        <DemoVideo url={DemoGroupTalk.url_video} />
        <View style={styles.speakers}>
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

const styles = StyleSheet.create({
  page: { flex: 1 },
  time: { alignItems: 'center' },
  content: { alignItems: 'center', gap: SPACE.blocks, paddingBottom: 16 },
  speakers: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    padding: GAP / 2,
  },
  /** Each with half a gap around it. */
  speaker: { width: isTablet ? '20%' : '33.33%', padding: GAP / 2 },
});
