import { api } from '@/core/api';
import { errorCodeOf } from '@/core/http';
import { ERROR_CODE } from '@/core/model/errorCodes';
import { session } from '@/core/session/session';
import { write } from '@/core/write';

const verify = write(api.auth.verifyAuth, 'tell');

/**
 * The last word of the service on a number that was confirmed: it may hand out other tokens. It fails only for an account
 * that is in use elsewhere; with any other refusal the learner goes on with the tokens of the check.
 */
export async function endPhoneCheck(requestId: string, isSocial = false): Promise<void> {
  const { number } = session;
  try {
    const { data } = await verify({ requestId, isSocial });
    if (data?.token && number === session.number) session.renew(data.token);
  } catch (error) {
    if (errorCodeOf(error) === ERROR_CODE.AUTH_SIGN_IN_USER_BUSY) throw error;
  }
}
