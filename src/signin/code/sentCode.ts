import type { Verification } from '@/core/api/auth';
import { ApiError, type Envelope, expectSuccess } from '@/core/http';
import { phoneCodes } from '@/platform/phoneCodes';

/** A one-time code that is on its way to a phone. */
export interface SentCode {
  requestId: string;
  /** Only where the identity service has sent it. */
  handle?: string;
}

/** What the service has answered to a wish for a code. It may leave the sending to the identity service. */
export async function sentCode(reply: Envelope<Verification | undefined>, phone: string): Promise<SentCode> {
  const { data } = expectSuccess(reply);
  if (!data) throw new ApiError('');
  const { request_id: requestId, next_action } = data;
  if (next_action !== 'verify_phone_firebase') return { requestId };
  return { requestId, handle: await phoneCodes.send(phone) };
}

/** What proves to the service that the learner has the code. A wrong one can fail here already. */
export async function proofOf({ requestId, handle }: SentCode, typed: string) {
  return { request_id: requestId, code: handle ? await phoneCodes.confirm(handle, typed) : typed };
}
