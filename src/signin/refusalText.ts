import { type Envelope, isSuccess } from '@/core/http';

/** What the learner reads when a sign-in was answered without tokens. */
export const refusalText = (reply: Envelope<unknown>): string =>
  (!isSuccess(reply) && reply.message) || 'LOGIN: Server busy!!, please try again later.';
