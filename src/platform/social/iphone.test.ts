import { createHash } from 'node:crypto';

import { expect, test, vi } from 'vitest';

const sha256 = async (_: unknown, text: string) => createHash('sha256').update(text).digest('hex');

/** The provider's token is the nonce that it was given, and Firebase's that and what it was shown beside it. */
const credential = (signed: string, raw: string) => ({ signed, raw });
let signed = '';

vi.mock('react-native', () => ({ Platform: { OS: 'ios' } }));
vi.mock('expo-crypto', () => ({ CryptoDigestAlgorithm: {}, digestStringAsync: sha256 }));
vi.mock('../hasFirebase', () => ({ hasFirebase: true }));
vi.mock('@react-native-firebase/auth', () => ({
  AppleAuthProvider: { credential },
  FacebookAuthProvider: { credential },
  getAuth: () => undefined,
  getIdToken: async (user: unknown) => user,
  signInWithCredential: async (_: unknown, user: unknown) => ({ user }),
}));
vi.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: { configure: () => undefined, signOut: async () => null },
  statusCodes: {},
}));
vi.mock('expo-apple-authentication', () => ({
  AppleAuthenticationScope: {},
  signInAsync: async ({ nonce }: { nonce: string }) => ({ identityToken: nonce }),
}));
vi.mock('../facebook', () => ({
  facebook: {
    LoginManager: {
      logOut: () => undefined,
      logInWithPermissions: async (_: unknown, _tracking: string, nonce: string) => ({
        isCancelled: !(signed = nonce),
      }),
    },
    AuthenticationToken: { getAuthenticationTokenIOS: async () => ({ authenticationToken: signed }) },
  },
}));

const { social } = await import('./index.native');

test.each(['apple', 'fb'] as const)('Firebase can check that %s signed for this sign-in', async (provider) => {
  const shown = (await social.signIn(provider, '')) as unknown as ReturnType<typeof credential>;
  expect(await sha256('', shown.raw)).toBe(shown.signed);
});
