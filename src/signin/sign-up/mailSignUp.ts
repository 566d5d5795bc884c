import { api } from '@/core/api';
import { errorCodeOf, expectSuccess } from '@/core/http';
import { ERROR_CODE } from '@/core/model/errorCodes';

interface Account {
  email_phone: string;
  password: string;
}

const isTaken = (error: unknown): boolean => errorCodeOf(error) === ERROR_CODE.AUTH_ACCOUNT_EXISTS;

/**
 * Makes accounts with an address. Whoever presses again, because the answer got lost or the learner's record could not
 * be had, may own the account already: then the same password leads in.
 */
export function mailSignUp() {
  let begun = '';
  return async (account: Account) => {
    const name = JSON.stringify(account);
    const mayBeOwn = begun === name;
    begun = name;
    try {
      const reply = await api.auth.signupGlobal(account);
      if (reply.error_code === ERROR_CODE.AUTH_ACCOUNT_EXISTS) expectSuccess(reply);
      return reply;
    } catch (error) {
      if (!isTaken(error)) throw error;
      if (mayBeOwn) return api.auth.login({ ...account, phone_code: '' });
      begun = '';
      throw error;
    }
  };
}
