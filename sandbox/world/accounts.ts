/*
 * Keeps the learners in memory, finds them by e-mail address or phone number, and holds the
 * requests that wait for a confirmation code. A request starts with ask, can be sent again with
 * askAgain, is marked done by confirm and stays in the map until finish removes it. Confirming
 * alone therefore does not end a request: whoever acts on it has to call finish.
 */
import { randomUUID } from 'node:crypto';

import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import { invalid, Refusal } from '../http/refusal.ts';
import { withoutCallingCode } from './countries.ts';
import { CONFIRMATION_CODE, IdentityService } from './identityService.ts';
import { isPlayed } from './isPlayed.ts';
import type { Learner } from './learner.ts';

export type Purpose = 'signup' | 'phone' | 'forgot' | 'create-password';

/** Who sends a code and checks it: this service, or the vendor's, which gives a token for it. */
export type CodeSender = 'service' | 'firebase';

export interface Confirmation {
  id: string;
  sentBy: CodeSender;
  purpose: Purpose;
  phone: { national: string; code: string };
  password?: string;
  learnerId?: number;
  done: boolean;
}

const digitsOf = (text: string) => text.replace(/\D/g, '');
/**
 * Leading zeros go, so "0900 000 006" and "900000006" both become 900000006 and can be compared.
 */
const nationalNumber = (text: string) => digitsOf(text).replace(/^0+/, '');

export function validPhone(text: string, callingCode: string): { national: string; code: string } {
  const national = nationalNumber(text);
  // The length is counted without leading zeros: 0900000006 counts as nine digits.
  if (national.length < 6 || national.length > 13) throw invalid('This phone number is not valid.');
  const code = digitsOf(callingCode);
  if (!code) throw invalid('Please choose the country of your phone number.');
  return { national, code: `+${code}` };
}

export function validPassword(password: string): string {
  if (password.length < 8 || password.length > 45) {
    throw new Refusal('The password must have 8 to 45 characters.', ERROR_CODE.AUTH_REQUEST_PASSWORD_INVALID);
  }
  return password;
}

export const endedRequest = () =>
  new Refusal('This request has ended. Please start again.', ERROR_CODE.AUTH_REQUEST_NOT_FOUND);

export class Accounts {
  readonly learners = new Map<number, Learner>();
  readonly identity = new IdentityService();
  /** Who sends the next codes. */
  codesBy: CodeSender = 'service';
  private readonly confirmations = new Map<string, Confirmation>();
  /**
   * The first id handed out is 2001. nextId does not look into the map, so learners given to the
   * constructor need ids outside the range that it will reach.
   */
  private lastId = 2000;

  constructor(learners: Learner[]) {
    for (const learner of learners) this.learners.set(learner.record.id, learner);
  }

  /** Somebody for whom the service acts; nobody for the id of a learner who signs in. */
  played(id: number): Learner | undefined {
    const person = this.learners.get(id);
    return person && isPlayed(person) ? person : undefined;
  }

  nextId(): number {
    this.lastId += 1;
    return this.lastId;
  }

  byEmail(email: string): Learner | undefined {
    const wanted = email.trim().toLowerCase();
    // Without the last condition, blank input would match a learner whose stored address is empty.
    return this.find((learner) => learner.record.email?.toLowerCase() === wanted && wanted !== '');
  }

  byPhone(national: string, code?: string): Learner | undefined {
    // The calling code decides only when both sides have one; if either lacks it, the national
    // number is enough.
    return this.find(({ phone }) => phone?.national === national && (!phone.code || !code || phone.code === code));
  }

  /** By a phone number in any usual form, or an e-mail address. */
  bySignIn(text: string, callingCode?: string): Learner | undefined {
    if (text.includes('@')) return this.byEmail(text);
    const code = callingCode ? `+${digitsOf(callingCode)}` : undefined;
    const digits = digitsOf(text);
    // The number as typed comes first, then the readings with a calling code cut off. "+84 900 000
    // 006" is first tried as 84900000006.
    const national = [nationalNumber(text), ...withoutCallingCode(digits).map(nationalNumber)];
    for (const number of national) {
      // The given calling code is compared only for the number as typed, since the other readings
      // have already lost a code. Empty readings are skipped.
      const learner = number ? this.byPhone(number, number === national[0] ? code : undefined) : undefined;
      if (learner) return learner;
    }
    return undefined;
  }

  private find(test: (learner: Learner) => boolean): Learner | undefined {
    return [...this.learners.values()].find(test);
  }

  ask(request: Omit<Confirmation, 'id' | 'sentBy' | 'done'>): Confirmation {
    // The id, sender and flag come after the spread, so nothing in the request can replace them.
    const confirmation = { ...request, id: randomUUID(), sentBy: this.codesBy, done: false };
    this.confirmations.set(confirmation.id, confirmation);
    return confirmation;
  }

  /** Sends another code for the same request. */
  askAgain(id: string): Confirmation {
    // The request keeps its id and is changed in place. It takes the sender that is set now, so
    // confirm will check the next code the way that sender needs.
    return Object.assign(this.pending(id), { sentBy: this.codesBy });
  }

  /**
   * Without a purpose any open request will do. A request made for another purpose is refused just
   * like an unknown id, so a code asked for one thing cannot confirm another.
   */
  pending(id: string, purpose?: Purpose): Confirmation {
    const found = this.confirmations.get(id);
    if (!found || (purpose && found.purpose !== purpose)) throw endedRequest();
    return found;
  }

  confirm(id: string, code: string, purpose: Purpose): Confirmation {
    const found = this.pending(id, purpose);
    const { sentBy, phone } = found;
    // From firebase the code is a token, which has to prove this very phone number; otherwise it
    // is the fixed confirmation code.
    const isRight = sentBy === 'firebase' ? this.identity.proves(code, phone) : code === CONFIRMATION_CODE;
    if (!isRight) throw new Refusal('This code is not right.', ERROR_CODE.AUTH_REQUEST_OTP_INVALID);
    found.done = true;
    return found;
  }

  /**
   * From here on pending refuses this id as an ended request.
   */
  finish(id: string): void {
    this.confirmations.delete(id);
  }
}
