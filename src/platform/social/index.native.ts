import {
  AppleAuthProvider,
  FacebookAuthProvider,
  getAuth,
  getIdToken,
  GoogleAuthProvider,
  signInWithCredential,
} from '@react-native-firebase/auth';
import { GoogleSignin } from '@react-native-google-signin/google-signin';
import * as Apple from 'expo-apple-authentication';
import { AccessToken, LoginManager } from 'react-native-fbsdk-next';

import type { Social, SocialProvider } from './types';

export type { SocialProvider } from './types';

type Credential = Parameters<typeof signInWithCredential>[1];

/** What the providers raise when the learner closes their dialog or another one is still open. */
const NO_FAULT = new Set([
  'SIGN_IN_CANCELLED',
  'IN_PROGRESS',
  'PLAY_SERVICES_NOT_AVAILABLE',
  'ERR_REQUEST_UNKNOWN',
  'ERR_REQUEST_CANCELED',
]);

async function google(webClientId: string): Promise<Credential | undefined> {
  GoogleSignin.configure({ webClientId });
  await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
  const { data } = await GoogleSignin.signIn();
  return data ? GoogleAuthProvider.credential(data.idToken) : undefined;
}

async function fb(): Promise<Credential | undefined> {
  LoginManager.logOut();
  const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
  if (isCancelled) return undefined;
  const token = await AccessToken.getCurrentAccessToken();
  if (!token) throw new Error('FACEBOOK: Something went wrong abtaining access token');
  return FacebookAuthProvider.credential(token.accessToken);
}

async function apple(): Promise<Credential | undefined> {
  const { FULL_NAME, EMAIL } = Apple.AppleAuthenticationScope;
  const { identityToken } = await Apple.signInAsync({ requestedScopes: [FULL_NAME, EMAIL] });
  return AppleAuthProvider.credential(identityToken ?? '', String(Date.now()));
}

const credentials: Record<SocialProvider, (googleClientId: string) => Promise<Credential | undefined>> = {
  google,
  fb,
  apple,
};

export const social: Social = {
  async signIn(provider, googleClientId) {
    await GoogleSignin.signOut().catch(() => undefined);
    try {
      const credential = await credentials[provider](googleClientId);
      if (!credential) return undefined;
      const { user } = await signInWithCredential(getAuth(), credential);
      return await getIdToken(user);
    } catch (error) {
      if (NO_FAULT.has(String((error as { code?: unknown }).code))) return undefined;
      throw error;
    }
  },
};
