import { api } from '@/core/api';
import { isSessionOver } from '@/core/http';
import { session } from '@/core/session/session';
import { store } from '@/core/store/store';
import { UserActions } from '@/core/store/userSlice';
import { write } from '@/core/write';

const remove = write(api.user.deleteAccount, {
  // An account that is gone has no session any more.
  find: () => api.user.getInfo().then(() => false, isSessionOver),
});

/** Signs out only once the service has deleted the account; a refusal raises its message. */
export async function deleteAccount(): Promise<void> {
  const { number } = session;
  await remove().catch((error: unknown) => {
    if (!isSessionOver(error)) throw error;
  });
  if (number === session.number) store.dispatch(UserActions.logout());
}
