import { api } from '@/core/api';
import { ApiError, isSuccess } from '@/core/http';
import { store } from '@/core/store/store';
import { UserActions } from '@/core/store/userSlice';

/** Signs out only once the service has deleted the account; a refusal raises its message. */
export async function deleteAccount(): Promise<void> {
  const reply = await api.user.deleteAccount();
  if (!isSuccess(reply)) throw new ApiError(reply.message ?? '', reply.error_code);
  store.dispatch(UserActions.logout());
}
