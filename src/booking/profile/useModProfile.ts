import { useEffect, useState } from 'react';

import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import type { ModeratorDetail } from '@/core/model/moderatorRecords';
import { modStatsAction } from '@/core/store/relationActions';
import { useAppDispatch } from '@/core/store/store';
import { untilAnswered } from '@/core/untilAnswered';

interface ModProfile {
  /** Undefined until the service has told; null when it can't be had. */
  detail?: ModeratorDetail | null;
  /** The store holds how the learner stands to the teacher now, as far as that can be known. */
  isRelationKnown: boolean;
}

/** Asks all about a teacher whenever a profile is opened. What can't be had is left out without a word. */
export function useModProfile(id: number): ModProfile {
  const dispatch = useAppDispatch();
  const [detail, setDetail] = useState<ModeratorDetail | null>();
  const [isRelationKnown, setRelationKnown] = useState(false);
  useEffect(() => {
    const askDetail = async () => setDetail(expectSuccess(await api.mod.detail(id)).data);
    const ends = [
      untilAnswered(() => askDetail().finally(() => setDetail((known) => known ?? null))),
      untilAnswered(() => dispatch(modStatsAction(id)).finally(() => setRelationKnown(true))),
    ];
    return () => ends.forEach((end) => end());
  }, [id, dispatch]);
  return { detail, isRelationKnown };
}
