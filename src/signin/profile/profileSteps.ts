import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { Latest } from '@/core/Latest';
import { TutorialFlow } from '@/core/model/enums';
import { session } from '@/core/session/session';
import { State } from '@/core/State';
import { selectIsInReview } from '@/core/store/accessors';
import { isGlobalUser } from '@/core/store/segments';
import { store } from '@/core/store/store';
import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import { requestAppPermissionsNeeded } from '@/realtime/permissions/requestAppPermissionsNeeded';
import { TrackingEvents, TrackingService } from '@/shell/tracking';

import { nextStep, type ProfileStep } from './nextStep';

const WELCOMES_FOR_MS = 3000;
const ENGAGED_AFTER_MS = 10_000;

const step = new State<ProfileStep | undefined>(undefined);
const latest = new Latest();
let isUndecided = false;
let isEngaged = false;

function close(): void {
  latest.withdraw();
  isUndecided = false;
  step.set(undefined);
}

/** The last page goes by itself. The event counts those who got there, however long they looked at it. */
function welcome(): void {
  const { number } = session;
  setTimeout(() => {
    if (number === session.number && step.get() === 'success') close();
    void TrackingService.marketing(TrackingEvents.User_finish_signup_process);
  }, WELCOMES_FOR_MS);
  if (isEngaged) return;
  isEngaged = true;
  setTimeout(() => void TrackingService.marketing(TrackingEvents.Signup_worker_Parent_engage10s), ENGAGED_AFTER_MS);
}

/** Raises when the service can't be asked about the number; the step then stays. */
async function next(): Promise<void> {
  const isCurrent = latest.ask();
  const before = store.getState().USER.current;
  if (!before || isGlobalUser(before)) return close();

  isUndecided = true;
  const isInReview = selectIsInReview(store.getState());
  const mayWantPhone = !before.phone && !isInReview;
  const wantsPhone = mayWantPhone && expectSuccess(await api.auth.needVerifyPhone()).data === true;
  const user = store.getState().USER.current;
  if (!isCurrent() || !user) return;

  isUndecided = false;
  const last = step.get();
  const following = nextStep({ user, isInReview, wantsPhone, step: last });
  // The greeting stays for its time, whatever news of the record come meanwhile.
  if (following || last !== 'success') step.set(following);
  if (following === 'success' && last !== 'success') welcome();
  // A browser asks by itself, at the moment when a permission is needed.
  const isComplete = !following && user.tutorial_flow !== TutorialFlow.GETTING_STARTED_VN;
  if (isComplete && device.platform !== 'web') requestAppPermissionsNeeded(permissions).catch(() => undefined);
}

/** What the profile still lacks is asked step by step. Each change of the learner's record decides anew. */
export const profileSteps = {
  /** The page that is shown; while there is one, the profile is not complete. */
  step,
  next,
  /** For a page whose answer has been saved: the change may have led nowhere, because the service didn't answer. */
  retry: async () => (isUndecided ? next() : undefined),
  close,
};

session.onEnd(close);
