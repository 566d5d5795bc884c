import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { mapDataFromDto } from '@/core/model/camelCase';
import type { CommunityRoom } from '@/core/model/socialRecords';
import { GroupTalkAction } from '@/core/store/groupTalk/groupTalkSlice';
import { store } from '@/core/store/store';
import { MQTTTopic, useMQTT } from '@/realtime';

import { lobbyList } from './lobbyList';

/** The lobby changes so long after the news of a room. */
const CHANGES_AFTER_MS = 1000;

function list({ room }: { room: CommunityRoom }): void {
  const add = () => {
    const userId = store.getState().USER.current?.id ?? -1;
    store.dispatch(GroupTalkAction.updateListRooms({ ...mapDataFromDto(room), userId }));
  };
  setTimeout(add, CHANGES_AFTER_MS);
}

/** Keeps the lobby's rooms up to date while it is in front. */
export function useLobbyNews(): void {
  const channel = useMQTT();
  useFocusEffect(
    useCallback(() => {
      const removals = [
        channel.on(MQTTTopic.roomCommunityCreated, list),
        channel.on(MQTTTopic.roomCommunityStarted, list),
        channel.on(MQTTTopic.roomLobbyUpdated, (payload) => {
          const { roomId: communityRoomId, speakers, audiences } = mapDataFromDto(payload);
          store.dispatch(GroupTalkAction.updateSpeakersForListRooms({ communityRoomId, data: speakers }));
          store.dispatch(GroupTalkAction.updateAudiencesForListRooms({ communityRoomId, data: audiences }));
        }),
        // Events aren't repeated: what happened without a connection has to be asked for.
        channel.on(MQTTTopic.connected, () => void lobbyList.reload()),
      ];
      return () => removals.forEach((remove) => remove());
    }, [channel]),
  );
}
