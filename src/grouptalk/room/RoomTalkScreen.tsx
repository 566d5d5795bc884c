import { useKeepAwake } from 'expo-keep-awake';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { RoomTalkChatProvider } from '@/chat';
import { useTranslation } from '@/i18n';
import { HeaderTime } from '@/shell/header';
import { useBackStep } from '@/shell/router';
import { Header, Icon, Screen } from '@/ui';
import { COLOR } from '@/ui/theme';

import { ModalLeaveRoom, type LeaveRoomRef } from '../leaving/ModalLeaveRoom';
import { useLiveKitContext } from '../media/useLiveKitContext';
import { useGroupTalkSelectors } from '../roles';
import { camera, roomEvents, stay } from '../services';
import { ModalTopicStore, type TopicStoreRef } from '../topics/ModalTopicStore';
import { StickerOverView } from './StickerOverView';
import { topicsFor } from './topicsFor';
import { UserJoined } from './UserJoined';
import { UserJoining } from './UserJoining';

function useStay(): void {
  useEffect(() => {
    camera.startSubscribeCamera();
    roomEvents.start();
    stay.start();
    return () => {
      stay.stop();
      roomEvents.stop();
      camera.reset();
    };
  }, []);
}

/** A group room. It stands as long as the learner is inside. */
export default function RoomTalkScreen() {
  const { t } = useTranslation();
  const { isJoined } = useLiveKitContext();
  const { communityRoomId, currentRoom, isHost } = useGroupTalkSelectors();
  const leaving = useRef<LeaveRoomRef>(null);
  const topics = useRef<TopicStoreRef>(null);
  useKeepAwake('group room', { suppressDeactivateWarnings: true });
  useStay();

  const ask = () => leaving.current?.open();
  useBackStep(ask);
  const chooseTopic = () => topics.current?.open(topicsFor(currentRoom));
  return (
    <RoomTalkChatProvider key={communityRoomId} roomId={communityRoomId}>
      <Screen backgroundColor={COLOR.gray[900]} statusBarStyle="light" contentContainerStyle={styles.page}>
        <Header
          onBack={ask}
          color={COLOR.white}
          renderRight={() =>
            isHost && (
              <Icon
                icon="edit"
                size={24}
                color={COLOR.white}
                accessibilityLabel={t('roomTalk.addTopic')}
                onPress={chooseTopic}
              />
            )
          }
        >
          <HeaderTime color={COLOR.white} startAt={currentRoom?.startAt ?? undefined} />
        </Header>
        {isJoined ? <UserJoined /> : <UserJoining />}
      </Screen>
      <ModalLeaveRoom ref={leaving} />
      <ModalTopicStore ref={topics} />
      <StickerOverView />
    </RoomTalkChatProvider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
