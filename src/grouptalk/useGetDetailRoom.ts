import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { mapDataFromDto } from '@/core/model/camelCase';
import { useCached } from '@/core/queries/useCached';

/** One group room by its id, also when the lobby doesn't list it. Null when the service has none. */
export const useGetDetailRoom = (roomId: string) =>
  useCached({
    queryKey: ['GET_DETAIL_ROOM_GROUP_TALK', roomId],
    queryFn: async () => {
      const { data } = expectSuccess(await api.groupTalk.getDetailRoom(roomId));
      return data ? mapDataFromDto(data) : null;
    },
    enabled: roomId !== '',
  });
