import { expectData, expectSuccess } from '@/core/http';
import type { Tokens } from '@/core/model/records';
import { $notifier } from '@/core/notices';
import { session } from '@/core/session/session';
import { selectIsAuthorized } from '@/core/store/accessors';
import { store } from '@/core/store/store';
import { fetchMissingInformationAction, fetchUserMeAction, UserActions } from '@/core/store/userSlice';

/**
 * The last step of every way in. Raises when the learner's record can't be had; nobody is signed in then. `settle` is
 * what the service still has to be asked with the new tokens.
 */
export async function startSession(tokens: Tokens, settle?: () => Promise<void>): Promise<void> {
  if (selectIsAuthorized(store.getState())) return;
  // What was said about an earlier attempt doesn't go along.
  $notifier.hide();
  session.start(tokens);
  const { number } = session;
  try {
    await settle?.();
    expectSuccess(await store.dispatch(fetchMissingInformationAction()).unwrap());
    expectData(await store.dispatch(fetchUserMeAction()).unwrap());
  } catch (error) {
    if (number !== session.number) return;
    store.dispatch(UserActions.logout());
    throw error;
  }
  if (number === session.number) store.dispatch(UserActions.updateAuth('authorized'));
}
