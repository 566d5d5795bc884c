import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { useCached } from '@/core/queries/useCached';

const fetchLevels = () => api.roadmap.getLevelRoadmap().then(expectSuccess);

/** The levels of the way to fluent English, as they were at the last visit until the service has answered. */
export function useLevels() {
  const { data, isLoadingError, refetch } = useCached({ queryKey: ['Level_Roadmaps'], queryFn: fetchLevels });
  return { levels: data?.data, hasFailed: isLoadingError, onRetry: () => void refetch() };
}
