import { useNavigation } from '@react-navigation/native';
import { useKeepAwake } from 'expo-keep-awake';
import { useCallback, useLayoutEffect, useRef } from 'react';

import { RoomTalkChatProvider } from '@/chat';
import { store, useAppSelector } from '@/core/store/store';
import { useBackStep } from '@/shell/router';
import { Screen } from '@/ui';
import { useLast } from '@/ui/motion';
import { COLOR } from '@/ui/theme';

import { type LeaveRoomRef, ModalLeaveRoom } from '../leaving/ModalLeaveRoom';
import { useLiveKitContext } from '../media/useLiveKitContext';
import { ModalTopicStore, type TopicStoreRef } from '../topics/ModalTopicStore';
import { RoomHeader } from './RoomHeader';
import { StickerOverView } from './StickerOverView';
import { topicsFor } from './topicsFor';
import { UserJoined } from './UserJoined';
import { UserJoining } from './UserJoining';
import { useStay } from './useStay';

/** A group room. It stands as long as the learner is inside. */
export default function RoomTalkScreen() {
  // On the way out there is no room any more.
  const roomId = useLast(useAppSelector(({ groupTalk }) => groupTalk.infoRoom?.room.id)) ?? '';
  const title = useLast(useAppSelector(({ groupTalk }) => groupTalk.infoRoom?.room.topicTitle));
  const navigation = useNavigation();
  // It stands nowhere on the page: screen readers and the browser's tab tell it.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  const { isJoined } = useLiveKitContext();
  const leaving = useRef<LeaveRoomRef>(null);
  const topics = useRef<TopicStoreRef>(null);
  useKeepAwake('group room', { suppressDeactivateWarnings: true });
  useStay();

  const leave = () => leaving.current?.open();
  useBackStep(leave);
  const chooseTopic = useCallback(() => topics.current?.open(topicsFor(store.getState().groupTalk.infoRoom?.room)), []);
  return (
    <RoomTalkChatProvider key={roomId} roomId={roomId}>
      <Screen backgroundColor={COLOR.gray[900]} statusBarStyle="light" isUnderKeyboard>
        <RoomHeader onLeave={leave} onChooseTopic={chooseTopic} />
        {isJoined ? <UserJoined roomId={roomId} onChooseTopic={chooseTopic} /> : <UserJoining />}
      </Screen>
      <ModalLeaveRoom ref={leaving} />
      <ModalTopicStore ref={topics} />
      <StickerOverView />
    </RoomTalkChatProvider>
  );
}
