import {
  getAuth,
  getIdToken,
  PhoneAuthProvider,
  signInWithCredential,
  verifyPhoneNumber,
} from '@react-native-firebase/auth';

import type { PhoneCodes } from './types';

export const phoneCodes: PhoneCodes = {
  send: (phone) =>
    new Promise((sent, fail) => {
      // A phone that recognises itself skips "sent" and is "verified" at once.
      verifyPhoneNumber(getAuth(), phone).on('state_changed', ({ state, verificationId, error }) => {
        if (state === 'error') fail(error ?? new Error('The code could not be sent.'));
        else sent(verificationId);
      });
    }),
  async confirm(handle, code) {
    const { user } = await signInWithCredential(getAuth(), PhoneAuthProvider.credential(handle, code));
    return getIdToken(user);
  },
};
