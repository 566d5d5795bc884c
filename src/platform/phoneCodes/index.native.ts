import {
  getAuth,
  getIdToken,
  PhoneAuthProvider,
  signInWithCredential,
  verifyPhoneNumber,
} from '@react-native-firebase/auth';

import { hasFirebase } from '../hasFirebase';
import { isLocal } from '../serviceAddress';
import { serviceCodes } from './serviceCodes';
import type { PhoneCodes } from './types';

const REFUSED = new Set<unknown>(['auth/invalid-verification-code', 'auth/code-expired', 'auth/session-expired']);

async function tokenFor(handle: string | null, code: string): Promise<string> {
  // The module itself keeps what proves a number without a code, and gives it to whoever has no handle.
  const credential = PhoneAuthProvider.credential(handle as string, code);
  const { user } = await signInWithCredential(getAuth(), credential);
  return getIdToken(user);
}

/** Identity tokens by their handles. */
const proved = new Map<string, string>();

async function prove(phone: string): Promise<string> {
  proved.set(phone, await tokenFor(null, ''));
  return phone;
}

const firebaseCodes: PhoneCodes = {
  isReady: () => hasFirebase,

  send: (phone) =>
    new Promise((sent, fail) => {
      let isSettled = false;
      verifyPhoneNumber(getAuth(), phone).on('state_changed', ({ state, verificationId, error }) => {
        // Once a code is on its way, the rest only tells whether the phone has read it by itself.
        if (isSettled) return;
        isSettled = true;
        if (state === 'error') fail(error ?? new Error('The code could not be sent.'));
        else if (state === 'verified') prove(phone).then(sent, fail);
        else sent(verificationId);
      });
    }),

  isProved: (handle) => proved.has(handle),

  async confirm(handle, code) {
    try {
      return proved.get(handle) ?? (await tokenFor(handle, code));
    } catch (error) {
      if (REFUSED.has((error as { code?: unknown }).code)) return '';
      throw error;
    }
  },
};

/** Codes come through Firebase. Without it, the local service can still play them. */
export const phoneCodes = !hasFirebase && isLocal ? serviceCodes : firebaseCodes;
