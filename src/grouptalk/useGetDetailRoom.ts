import { isFulfilled, type UnknownAction } from '@reduxjs/toolkit';

import { api } from '@/core/api';
import { expectSuccess, isSuccess } from '@/core/http';
import { mapDataFromDto } from '@/core/model/camelCase';
import type { GroupRoom } from '@/core/model/communityRoom';
import { queryClient } from '@/core/queries/queryClient';
import { useCached } from '@/core/queries/useCached';
import { cancelReminderAction, registerReminderAction } from '@/core/store/groupTalk/actions';
import { effects } from '@/core/store/middleware';
import { MQTTTopic } from '@/realtime';
import { channel } from '@/realtime/services';

const ROOMS = ['GET_DETAIL_ROOM_GROUP_TALK'];
const keyOf = (roomId: string) => [...ROOMS, roomId];

const detailOf = (roomId: string) => ({
  queryKey: keyOf(roomId),
  queryFn: async () => {
    const { data } = expectSuccess(await api.groupTalk.getDetailRoom(roomId));
    return data ? mapDataFromDto(data) : null;
  },
});

/** One group room by its id, also when the lobby doesn't list it. Null when the service has none. */
export const useGetDetailRoom = (roomId: string, staleTime?: number) =>
  useCached({ ...detailOf(roomId), staleTime, enabled: roomId !== '' });

/** The same for whoever has to wait for it; it may be as old as `staleTime`. */
export const fetchDetailRoom = (roomId: string, staleTime: number) =>
  queryClient.fetchQuery({ ...detailOf(roomId), staleTime });

const isReminderSet = isFulfilled(registerReminderAction);

// The store changes the lobby's list by itself; a room that was fetched alone follows here.
effects.startListening({
  matcher: isFulfilled(registerReminderAction, cancelReminderAction),
  effect(action: UnknownAction) {
    const { payload, meta } = action as ReturnType<typeof registerReminderAction.fulfilled>;
    if (!isSuccess(payload)) return;
    queryClient.setQueryData<GroupRoom | null>(
      keyOf(meta.arg),
      (room) => room && { ...room, isSubscribed: isReminderSet(action) },
    );
  },
});

// Whoever has been waiting for a room gets in as soon as its host has started it. A link that is just being opened goes
// on waiting for its first answer.
channel.on(
  MQTTTopic.roomCommunityStarted,
  ({ room }) => void queryClient.invalidateQueries({ queryKey: keyOf(room.id) }),
);
// It may have started before the first connection, or during a cut.
channel.on(MQTTTopic.connected, () => void queryClient.invalidateQueries({ queryKey: ROOMS }));
