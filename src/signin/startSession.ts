import { expectData, expectSuccess } from '@/core/http';
import type { Tokens } from '@/core/model/records';
import { $notifier } from '@/core/notices';
import { session } from '@/core/session/session';
import { selectIsAuthorized } from '@/core/store/accessors';
import { store } from '@/core/store/store';
import { fetchMissingInformationAction, fetchUserMeAction, UserActions } from '@/core/store/userSlice';
import { $router, onPageChange } from '@/shell/router';

const isSignedIn = (): boolean => selectIsAuthorized(store.getState());

/**
 * The last step of every way in: `ask` brings the tokens, and `settle` is what the service still has to be asked with
 * them. Whoever is on another page when an answer comes isn't signed in any more, nor told why not. Raises when the
 * learner's record can't be had; nobody is signed in then.
 */
export async function startSession(
  ask: () => Promise<Tokens | undefined>,
  settle?: () => Promise<void>,
): Promise<void> {
  const page = $router.current()?.key;
  const hasLeft = () => $router.current()?.key !== page;
  const tokens = await ask().catch((error: unknown) => {
    if (!hasLeft()) throw error;
  });
  if (!tokens || hasLeft() || isSignedIn()) return;
  // What was said about an earlier attempt doesn't go along.
  $notifier.hide();
  session.start(tokens);
  const { number } = session;
  const stopWatching = onPageChange(() => {
    if (number === session.number && !isSignedIn() && hasLeft()) store.dispatch(UserActions.logout());
  });
  try {
    await settle?.();
    expectSuccess(await store.dispatch(fetchMissingInformationAction()).unwrap());
    expectData(await store.dispatch(fetchUserMeAction()).unwrap());
  } catch (error) {
    if (number !== session.number) return;
    store.dispatch(UserActions.logout());
    throw error;
  } finally {
    stopWatching();
  }
  if (number === session.number) store.dispatch(UserActions.updateAuth('authorized'));
}
