import { ApiError, expectSuccess } from '@/core/http';
import type { Tokens } from '@/core/model/records';
import { session } from '@/core/session/session';
import { store } from '@/core/store/store';
import { fetchMissingInformationAction, fetchUserMeAction, UserActions } from '@/core/store/userSlice';

/**
 * The last step of every way in. Raises when the learner's record can't be had; nobody is signed in then. `settle` is
 * what the service still has to be asked with the new tokens.
 */
export async function startSession(tokens: Tokens, settle?: () => Promise<void>): Promise<void> {
  session.start(tokens);
  try {
    await settle?.();
    expectSuccess(await store.dispatch(fetchMissingInformationAction()).unwrap());
    const { data } = expectSuccess(await store.dispatch(fetchUserMeAction()).unwrap());
    if (!data) throw new ApiError('');
  } catch (error) {
    store.dispatch(UserActions.logout());
    throw error;
  }
  store.dispatch(UserActions.updateAuth('authorized'));
}
