import { useEffect, useState } from 'react';

import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import type { ModeratorDetail } from '@/core/model/moderatorRecords';
import { modStatsAction } from '@/core/store/relationActions';
import { useAppDispatch } from '@/core/store/store';

/** All about a teacher, and how the learner stands to them. What can't be had is left out without a word. */
export function useModDetail(id: number): ModeratorDetail | undefined {
  const dispatch = useAppDispatch();
  const [detail, setDetail] = useState<ModeratorDetail>();
  useEffect(() => {
    let isWanted = true;
    api.mod
      .detail(id)
      .then(expectSuccess)
      .then(({ data }) => isWanted && setDetail(data))
      .catch((error: unknown) => console.warn('[TEACHER]', error));
    dispatch(modStatsAction(id)).catch(() => undefined);
    return () => {
      isWanted = false;
    };
  }, [id, dispatch]);
  return detail?.id === id ? detail : undefined;
}
