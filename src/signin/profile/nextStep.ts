import { TutorialFlow } from '@/core/model/enums';
import type { UserRecord } from '@/core/model/records';
import { isGlobalUser } from '@/core/store/segments';

export type ProfileStep = 'phone' | 'name' | 'audience' | 'gender' | 'avatar' | 'success';

interface Situation {
  user: UserRecord;
  /** While Apple looks at the app, it asks for nothing that can be done without. */
  isInReview: boolean;
  /** The service wants to have a number proved. */
  wantsPhone: boolean;
  step: ProfileStep | undefined;
}

/** What the learner is asked next; nothing when the profile will do. */
export function nextStep({ user, isInReview, wantsPhone, step }: Situation): ProfileStep | undefined {
  if (isGlobalUser(user)) return undefined;
  if (wantsPhone && !user.phone && !isInReview) return 'phone';
  // Newcomers tell the rest on pages of their own.
  if (user.tutorial_flow === TutorialFlow.GETTING_STARTED_VN) return undefined;
  if (!user.name && !isInReview) return 'name';
  if (!user.audience_type) return 'audience';
  if (step === 'audience') return 'gender';
  return step === 'gender' || step === 'avatar' ? 'success' : undefined;
}
