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

/** Ends when the news are shown. What is already on its way may not know them: it is dropped. */
export async function reloadGuide(): Promise<void> {
  await queryClient.cancelQueries(GUIDE);
  await queryClient.invalidateQueries(GUIDE);
}
