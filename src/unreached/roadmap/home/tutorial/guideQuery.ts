import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { SourceUIBlock } from '@/core/model/enums';
import { renewQueries } from '@/core/queries/renewQueries';
import { useCached } from '@/core/queries/useCached';

const GUIDE = ['Home_Guide'];

/** How far the learner has come in the guide. */
export const useGuide = () =>
  useCached({
    queryKey: GUIDE,
    queryFn: async () => {
      const { data } = expectSuccess(await api.common.getRoadmapUIBlock(SourceUIBlock.ROADMAP_LEVELS));
      return data.find(({ type }) => type === 'tutorial')?.tutorial_config ?? null;
    },
  });

/** Ends when the news are shown, and fails when they could not be had. */
export const reloadGuide = (): Promise<void> => renewQueries(GUIDE, { throwOnError: true });
