import { api } from '@/core/api';
import { errorCodeOf, isSessionOver } from '@/core/http';
import { ERROR_CODE } from '@/core/model/errorCodes';
import { write } from '@/core/write';
import { $t } from '@/i18n';

const change = write(api.user.updatePassword, 'tell');

/** Gives what the learner is told about it. */
export async function changePassword(current_pass: string, new_pass: string): Promise<string> {
  const { message } = await change({ current_pass, new_pass }).catch((failure: unknown) => {
    if (isSessionOver(failure)) throw failure;
    // Nobody else changes a password than who knows the one that counts: this changes nothing, but tells whether it is
    // the new one by now.
    return change({ current_pass: new_pass, new_pass }).catch((error: unknown) => {
      if (errorCodeOf(error) !== ERROR_CODE.AUTH_REQUEST_NOT_CHANGED) throw failure;
      return { message: '' };
    });
  });
  return message || $t('auth.updatePasswordSuccess');
}
