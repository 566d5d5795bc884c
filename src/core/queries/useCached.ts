import { useQuery, type UseQueryOptions } from '@tanstack/react-query';

import { queryClient } from './queryClient';

/** The app's one cache, without a provider: guests then never load it. */
export const useCached = <T>(query: UseQueryOptions<T>) => useQuery(query, queryClient);
