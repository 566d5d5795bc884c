import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { SourceUIBlock } from '@/core/model/enums';
import { queryClient } from '@/core/queries/queryClient';
import { useCached } from '@/core/queries/useCached';

const GUIDE = { queryKey: ['Home_Guide'] };

/** How far the learner has come in the guide. */
export const useGuide = () =>
  useCached({
    ...GUIDE,
    queryFn: async () => {
      const { data } = expectSuccess(await api.common.getRoadmapUIBlock(SourceUIBlock.ROADMAP_LEVELS));
      return data.find(({ type }) => type === 'tutorial')?.tutorial_config ?? null;
    },
  });

/**
 * Ends when the news are shown, and fails when they could not be had. What is already on its way may not know them: it
 * is dropped, and whoever waits for it waits for this.
 */
export function reloadGuide(): Promise<void> {
  void queryClient.cancelQueries(GUIDE, { silent: true });
  return queryClient.invalidateQueries(GUIDE, { throwOnError: true });
}
