import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { useCached } from '@/core/queries/useCached';

/** What a room can be rated by. */
export const useGetFeedbacks = () =>
  useCached({
    queryKey: ['GET_FEEDBACKS_GROUP_TALK'],
    queryFn: async () => expectSuccess(await api.groupTalk.getFeedbacks()),
  });
