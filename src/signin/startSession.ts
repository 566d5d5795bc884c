import type { Tokens } from '@/core/model/records';
import { session } from '@/core/session/session';
import { store } from '@/core/store/store';
import { fetchMissingInformationAction, fetchUserMeAction, UserActions } from '@/core/store/userSlice';

/** The last step of every way in. Raises when the learner's record can't be had; the signed-in screens then stay away. */
export async function startSession(tokens: Tokens): Promise<void> {
  session.start(tokens);
  await store.dispatch(fetchMissingInformationAction()).unwrap();
  await store.dispatch(fetchUserMeAction()).unwrap();
  store.dispatch(UserActions.updateAuth('authorized'));
}
