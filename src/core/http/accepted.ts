import { type Envelope, isSuccess } from './Envelope';

/** What a reply brings, where a refusal means that there is nothing: it is neither raised nor told. */
export const accepted = <T>(reply: Envelope<T> | undefined): T | undefined =>
  isSuccess(reply) ? reply.data : undefined;
