import { api } from '../api';
import { expectSuccess } from '../http';
import { useCached } from './useCached';

/** Who a learner can be: a parent, a pupil, somebody who works. */
export const useAudiences = () =>
  useCached({
    queryKey: ['User_Audiences'],
    queryFn: () => api.common.userAudiences().then(expectSuccess),
    // A sheet that opens later has to know of a failure that nobody has looked at yet.
    notifyOnChangeProps: 'all',
  });
