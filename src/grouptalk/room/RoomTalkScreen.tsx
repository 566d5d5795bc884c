import { useNavigation } from '@react-navigation/native';
import { useKeepAwake } from 'expo-keep-awake';
import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';

import { RoomTalkChatProvider } from '@/chat';
import { useStateOf } from '@/core/State';
import { store, useAppSelector } from '@/core/store/store';
import { useBackStep } from '@/shell/router';
import { type BottomSheetRef, Screen } from '@/ui';
import { useLast } from '@/ui/motion';
import { COLOR } from '@/ui/theme';

import { ModalLeaveRoom } from '../leaving/ModalLeaveRoom';
import { camera, roomEvents, stay, voice } from '../services';
import { stageGround } from '../stage/stageGround';
import { ModalTopicStore, type TopicStoreRef } from '../topics/ModalTopicStore';
import { RoomHeader } from './RoomHeader';
import { StickerOverView } from './StickerOverView';
import { UserJoined } from './UserJoined';
import { UserJoining } from './UserJoining';

const ANY_LEVEL = -99;

/** Returns what ends the stay. */
function enter(): () => void {
  camera.startSubscribeCamera();
  roomEvents.start();
  stay.start();
  return () => {
    stay.stop();
    roomEvents.stop();
    camera.reset();
  };
}

/** A group room. It stands as long as the learner is inside. */
export default function RoomTalkScreen() {
  // When the learner leaves, the store forgets the room before the page has moved out.
  const roomId = useLast(useAppSelector(({ groupTalk }) => groupTalk.infoRoom?.room.id)) ?? '';
  const title = useLast(useAppSelector(({ groupTalk }) => groupTalk.infoRoom?.room.topicTitle));
  const navigation = useNavigation();
  // Where a panel shows the topic's questions, only screen readers and the browser's tab tell its name.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  const isJoined = useStateOf(voice.isJoined);
  const leaving = useRef<BottomSheetRef>(null);
  const topics = useRef<TopicStoreRef>(null);
  useKeepAwake('group room', { suppressDeactivateWarnings: true });
  useEffect(enter, []);

  const leave = () => leaving.current?.present();
  useBackStep(leave);
  const changeTopic = useCallback(() => {
    const { infoRoom } = store.getState().groupTalk;
    topics.current?.open(infoRoom?.room.recommendLevel || ANY_LEVEL);
  }, []);
  return (
    <RoomTalkChatProvider key={roomId} roomId={roomId}>
      <Screen
        backgroundColor={COLOR.gray[900]}
        contentContainerStyle={stageGround}
        statusBarStyle="light"
        isUnderKeyboard
      >
        <RoomHeader onLeave={leave} handleChangeTopic={changeTopic} />
        {isJoined ? <UserJoined roomId={roomId} handleChangeTopic={changeTopic} /> : <UserJoining />}
      </Screen>
      <ModalLeaveRoom ref={leaving} />
      <ModalTopicStore ref={topics} />
      <StickerOverView />
    </RoomTalkChatProvider>
  );
}
