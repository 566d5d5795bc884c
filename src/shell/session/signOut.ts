import { $loading } from '@/core/notices';
import { store } from '@/core/store/store';
import { logoutAction } from '@/core/store/userSlice';

import { $router } from '../router';

/** Without a network the device forgets the learner all the same. */
export async function signOut(leadsTo: 'Splasher' | 'Login'): Promise<void> {
  $loading.show();
  await store.dispatch(logoutAction()).catch(() => undefined);
  $loading.hide();
  $router.reset(leadsTo);
}
