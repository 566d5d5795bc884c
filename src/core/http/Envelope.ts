import type { Envelope } from '../model/records';

export type { Envelope };

/** A success status can still carry a refusal: only the code 0 is success. */
export const isSuccess = (reply: Envelope<unknown> | undefined): boolean => reply?.error_code === 0;
