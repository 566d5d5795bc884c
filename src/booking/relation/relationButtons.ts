import { EFavoriteStatus } from '@/core/model/enums';

export type RelationButton = 'favorite' | 'favorited' | 'block' | 'unblock' | 'trial';

interface Place {
  /** While the first lesson is being set up, a teacher is there to be chosen. */
  isTrialLesson: boolean;
  /** The learner is new, from Vietnam. */
  isStarter: boolean;
}

/** What a learner can do about a teacher, in the order of the buttons. */
export function relationButtons(status: EFavoriteStatus, { isTrialLesson, isStarter }: Place): RelationButton[] {
  const favour: RelationButton[] =
    status === EFavoriteStatus.NONE ? ['favorite'] : status === EFavoriteStatus.FAVORITE ? ['favorited'] : [];
  if (isTrialLesson) return isStarter ? ['trial'] : [...favour, 'trial'];
  return [...favour, status === EFavoriteStatus.BLOCK ? 'unblock' : 'block'];
}
