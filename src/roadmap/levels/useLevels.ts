import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { useCached } from '@/core/queries/useCached';

const fetchLevels = () => api.roadmap.getLevelRoadmap().then(expectSuccess);

/** The levels of the way to fluent English, as they were at the last visit until the service has answered. */
export const useLevels = () => useCached({ queryKey: ['Level_Roadmaps'], queryFn: fetchLevels }).data?.data ?? NONE;

const NONE = [] as const;
