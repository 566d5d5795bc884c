import type { Social } from './types';

export type { SocialProvider } from './types';

const NAMES = { google: 'Google', fb: 'Facebook', apple: 'Apple' };

/** The providers' sign-ins come with the phone app. */
export const social: Social = {
  async signIn(provider) {
    throw new Error(
      `Signing in with ${NAMES[provider]} works in the phone app. Here, please use your phone number or e-mail.`,
    );
  },
};
