import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { store } from '@/core/store/store';
import { UserActions } from '@/core/store/userSlice';

/** Signs out only once the service has deleted the account; a refusal raises its message. */
export async function deleteAccount(): Promise<void> {
  expectSuccess(await api.user.deleteAccount());
  store.dispatch(UserActions.logout());
}
