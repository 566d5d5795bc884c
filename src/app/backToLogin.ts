import { isSuccess } from '@/core/http';
import { verifyCreatePasswordOTPAction } from '@/core/store/authSlice';
import { effects } from '@/core/store/middleware';
import { $router } from '@/shell/router';

/** Once a new password is confirmed, the login opens with the number and the password filled in. */
export function backToLogin(): void {
  effects.startListening({
    actionCreator: verifyCreatePasswordOTPAction.fulfilled,
    effect: ({ payload }) => {
      if (isSuccess(payload)) $router.reset('Login', { isPhoneType: true, isGlobalUser: false });
    },
  });
}
