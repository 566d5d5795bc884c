import { randomUUID } from 'node:crypto';

import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import { invalid, Refusal } from '../http/refusal.ts';
import { withoutCallingCode } from './countries.ts';

/** The code that confirms every phone number. */
export const CONFIRMATION_CODE = '123456';

const INTERNATIONAL = /^\+[1-9]\d{7,14}$/;

/** Plays the vendor's service that sends codes to phones and vouches for the number afterwards. */
export class IdentityService {
  /** Numbers by the handle of their check. */
  private readonly checks = new Map<string, string>();
  /** Numbers by the token that proves them. */
  private readonly proofs = new Map<string, string>();

  /** Sends a code to a number like "+84912345678" and gives the handle of the check. */
  send(phone: string): string {
    const isKnown = withoutCallingCode(phone.slice(1)).some((national) => /^[1-9]\d{5}/.test(national));
    if (!INTERNATIONAL.test(phone) || !isKnown) throw invalid(`${phone} is no phone number that can get a code.`);
    const handle = randomUUID();
    this.checks.set(handle, phone);
    return handle;
  }

  confirm(handle: string, code: string): string {
    const phone = this.checks.get(handle);
    if (!phone) throw new Refusal('This code is too old. Please ask for a new one.', ERROR_CODE.AUTH_REQUEST_NOT_FOUND);
    if (code !== CONFIRMATION_CODE) throw new Refusal('This code is not right.', ERROR_CODE.AUTH_REQUEST_OTP_INVALID);
    const token = randomUUID();
    this.proofs.set(token, phone);
    return token;
  }

  /** Whether the token proves this number. One without a calling code is known by its national part. */
  proves(token: string, { national, code }: { national: string; code: string }): boolean {
    const phone = this.proofs.get(token);
    if (!phone) return false;
    return code ? phone === code + national : withoutCallingCode(phone.slice(1)).includes(national);
  }
}
