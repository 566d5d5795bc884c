import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { useCached } from '@/core/queries/useCached';

const fetchLevels = () => api.roadmap.getLevelRoadmap().then(expectSuccess);

/** They hardly ever change. */
const FRESH_FOR_MS = 60_000;

/** The levels of the way to fluent English, as they were at the last visit until the service has answered. */
export function useLevels() {
  const query = { queryKey: ['Home', 'levels'], queryFn: fetchLevels, staleTime: FRESH_FOR_MS };
  const { data, error, refetch } = useCached(query);
  return { levels: data?.data, error, onRetry: () => void refetch() };
}
