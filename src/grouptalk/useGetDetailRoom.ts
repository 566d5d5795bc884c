import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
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

// The store changes reminders in the lobby's list only.
for (const [action, isSubscribed] of [
  [registerReminderAction, true],
  [cancelReminderAction, false],
] as const) {
  effects.startListening({
    actionCreator: action.fulfilled,
    effect: ({ meta }) =>
      void queryClient.setQueryData<GroupRoom | null>(keyOf(meta.arg), (room) => room && { ...room, isSubscribed }),
  });
}

// Whoever waits at a planned room can join as soon as its host has started it. That may also have happened while there
// was no connection. Not by `renewQueries`: it would drop the request that `fetchDetailRoom` is waiting for.
const renew = (queryKey: string[]) => void queryClient.invalidateQueries({ queryKey });
channel.on(MQTTTopic.roomCommunityStarted, ({ room }) => renew(keyOf(room.id)));
channel.on(MQTTTopic.connected, () => renew(ROOMS));
