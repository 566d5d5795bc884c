import { existsSync } from 'node:fs';
import { join } from 'node:path';

import type { ConfigContext, ExpoConfig } from 'expo/config';

type Plugins = NonNullable<ExpoConfig['plugins']>;

const { env } = process;

const LOCAL_NETWORK = 'This build of Tavo talks to a service on a computer in your network.';

const FIREBASE = '../node_modules/@react-native-firebase';

/** Updates over the air, by https only. The app itself asks for them; the system does so if it can't start. */
function updates(): ExpoConfig['updates'] {
  const service = env.EXPO_PUBLIC_UPDATE_URL;
  if (!service?.startsWith('https://')) return undefined;
  const certificate = env.EXPO_PUBLIC_UPDATE_CERTIFICATE;
  return {
    url: `${service}/api/manifest?project=tavo`,
    checkAutomatically: 'ON_ERROR_RECOVERY',
    requestHeaders: { 'expo-channel-name': env.EXPO_PUBLIC_CHANNEL ?? '' },
    codeSigningCertificate: certificate,
    codeSigningMetadata: certificate ? { keyid: 'main', alg: 'rsa-v1_5-sha256' } : undefined,
  };
}

/** Where the website lives whose links to group rooms open the app. */
function website(): string | undefined {
  const isStaging = env.EXPO_PUBLIC_CHANNEL === 'staging';
  const domain = isStaging ? env.EXPO_PUBLIC_DOMAIN_URL_STAGING : env.EXPO_PUBLIC_DOMAIN_URL;
  return domain?.startsWith('https://') ? new URL(domain).hostname : undefined;
}

function facebook(): Plugins {
  const { EXPO_PUBLIC_FACEBOOK_APP_ID: appID, EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN: clientToken } = env;
  if (!appID) return [];
  // With an id alone an iPhone would end the app at its launch.
  if (!clientToken) throw new Error('EXPO_PUBLIC_FACEBOOK_APP_ID needs EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN');
  return [['react-native-fbsdk-next', { appID, clientToken, displayName: 'Tavo', isAutoInitEnabled: true }]];
}

/** What comes from the build's settings (see .env) and from the vendors' files. All else stands in app.json. */
export default function appConfig({ config, projectRoot }: ConfigContext): ExpoConfig {
  const fileHere = (name: string) => (existsSync(join(projectRoot, name)) ? `./${name}` : undefined);
  const appleFile = fileHere('GoogleService-Info.plist');
  const androidFile = fileHere('google-services.json');
  const host = website();

  const packages = {
    android: {
      // Agora's engine names a class that exists nowhere, and the release build would stop there.
      extraProguardRules: '-dontwarn com.google.devtools.build.android.desugar.runtime.ThrowableExtension',
    },
    ios: {
      // Firebase's pods are frameworks. Expo takes out those that React Native is part of, but doesn't know this one.
      useFrameworks: 'static',
      forceStaticLinking: ['RNCallKeep'],
      // Named here it comes without its build step, which fails if Google's file is missing.
      extraPods: appleFile ? [] : [{ name: 'RNFBCrashlytics', path: `${FIREBASE}/crashlytics` }],
    },
  };

  return {
    ...(config as ExpoConfig),
    updates: updates(),
    android: {
      ...config.android,
      versionCode: Number(env.EXPO_PUBLIC_BUILD_NUMBER ?? 1),
      googleServicesFile: androidFile,
      intentFilters: host
        ? [
            {
              action: 'VIEW',
              autoVerify: true,
              category: ['BROWSABLE', 'DEFAULT'],
              data: [{ scheme: 'https', host, pathPrefix: '/community-rooms' }],
            },
          ]
        : [],
    },
    ios: {
      ...config.ios,
      // An iPhone asks before an app may reach a service in the network.
      infoPlist: env.EXPO_PUBLIC_LOCAL_SERVICE
        ? { ...config.ios?.infoPlist, NSLocalNetworkUsageDescription: LOCAL_NETWORK }
        : config.ios?.infoPlist,
      buildNumber: env.EXPO_PUBLIC_BUILD_NUMBER,
      googleServicesFile: appleFile,
      associatedDomains: host ? [`applinks:${host}`] : undefined,
    },
    plugins: [
      ...(config.plugins ?? []),
      ['expo-build-properties', packages],
      ...(appleFile ? ['@react-native-firebase/auth', './plugins/withFirebaseStart.ts'] : []),
      ...(androidFile ? ['@react-native-firebase/crashlytics'] : []),
      ...facebook(),
    ],
  };
}
