import { api } from '../api';
import { expectSuccess } from '../http';
import { useCached } from './useCached';

/** What a learner can give as reason. Undefined while it is on its way; none when it could not be had. */
export function useReportReasons(group: 'leave_room' | 'room_issue') {
  const { data, error, isFetching, refetch } = useCached({
    queryKey: ['Report_Reasons', group],
    queryFn: () => api.common.getReportReason(group).then(expectSuccess),
    // Without a network it fails at once, and says so.
    networkMode: 'always',
  });
  return { reasons: data?.data ?? (isFetching ? undefined : []), error, load: () => void refetch() };
}
