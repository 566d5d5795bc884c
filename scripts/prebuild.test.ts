import { execFile } from 'node:child_process';
import { cpSync, globSync, mkdtempSync, readFileSync, rmSync, statSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';

import { afterAll, beforeAll, expect, test } from 'vitest';

import { TavoNotificationChannel } from '@/shell/router/constants';

const SOURCES = ['app.json', 'app.config.ts', 'package.json', 'plugins', 'assets/*.png', 'assets/notifications'];

const SETTINGS = {
  EXPO_PUBLIC_CHANNEL: 'staging',
  EXPO_PUBLIC_UPDATE_URL: 'https://updates.example',
  EXPO_PUBLIC_DOMAIN_URL_STAGING: 'https://staging.example/',
  EXPO_PUBLIC_FACEBOOK_APP_ID: '123',
  EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN: 'token',
};

const VENDORS = {
  'google-services.json': '{}',
  'GoogleService-Info.plist': `<plist><dict>
    <key>GOOGLE_APP_ID</key><string>1:1:ios:1</string>
    <key>REVERSED_CLIENT_ID</key><string>com.googleusercontent.apps.1</string>
  </dict></plist>`,
};

const folders: string[] = [];
afterAll(() => folders.forEach((folder) => rmSync(folder, { recursive: true })));

function copyProject(): string {
  const folder = mkdtempSync(join(tmpdir(), 'tavo-'));
  folders.push(folder);
  for (const source of globSync(SOURCES)) cpSync(source, join(folder, source), { recursive: true });
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  return folder;
}

/** Makes the native projects, and gives what Expo said beside its usual steps. */
async function prebuild(folder: string, settings: Record<string, string>, ...options: string[]): Promise<string[]> {
  const quiet = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  const env = { ...process.env, NODE_ENV: 'development' as const, ...quiet, ...settings };
  const args = ['node_modules/expo/bin/cli', 'prebuild', '--no-install', ...options];
  const { stdout, stderr } = await promisify(execFile)(process.execPath, args, { cwd: folder, env });
  return `${stdout}\n${stderr}`.split('\n').filter((line) => line && !/^(- |✔ )/.test(line));
}

/** One build as it comes from a fresh clone, and one with all that the vendors and the settings can give. */
const [plain, full] = [copyProject(), copyProject()];
const said: string[] = [];

beforeAll(async () => {
  for (const [name, content] of Object.entries(VENDORS)) writeFileSync(join(full, name), content);
  const unsafe = { EXPO_PUBLIC_UPDATE_URL: 'http://updates.example', EXPO_PUBLIC_DOMAIN_URL: 'http://tavo.example' };
  const local = { EXPO_PUBLIC_LOCAL_SERVICE: 'http://192.168.1.5:8080' };
  said.push(...(await Promise.all([prebuild(plain, { ...unsafe, ...local }), prebuild(full, SETTINGS)])).flat());
});

test('the native projects are made without a warning', () => {
  expect(said).toEqual([]);
});

const MANIFEST = 'android/app/src/main/AndroidManifest.xml';
const GRADLE = 'android/app/build.gradle';
const ROOT_GRADLE = 'android/build.gradle';
const PROPERTIES = 'android/gradle.properties';
const RESOURCES = 'android/app/src/main/res';
const PODS = 'ios/Podfile.properties.json';
const APP = 'ios/Tavo';

test.each<[what: string, file: string, text: string, builds: 'both' | 'full' | 'plain']>([
  ['Firebase comes as pods', 'ios/Podfile', '$RNFirebaseDisableSPM = true', 'both'],
  ['they are linked statically', PODS, '"ios.useFrameworks": "static"', 'both'],
  ['Firebase starts, unless it would end the app', `${APP}/AppDelegate.swift`, 'FirebaseApp.configure()', 'full'],
  ['no build step of Crashlytics misses its file', PODS, 'RNFBCrashlytics', 'plain'],
  ['Crashlytics knows the Android build', GRADLE, 'com.google.firebase.crashlytics', 'full'],
  ['Facebook knows the app', MANIFEST, 'com.facebook.sdk.ClientToken', 'full'],
  ['updates come over the air, by https only', MANIFEST, 'updates.ENABLED" android:value="true"', 'full'],
  ['they are those of the channel', `${APP}/Supporting/Expo.plist`, '<string>staging</string>', 'full'],
  ['links to group rooms open the app', MANIFEST, 'android:pathPrefix="/community-rooms"', 'full'],
  ['and on iPhones', `${APP}/Tavo.entitlements`, 'applinks:staging.example', 'full'],
  ['iPhones show calls', `${APP}/Info.plist`, '<string>voip</string>', 'both'],
  ['they ring there', 'ios/Tavo.xcodeproj/project.pbxproj', 'ringing_3.wav in Resources', 'both'],
  ['and on Android', `${RESOURCES}/raw/ringing_3.wav`, 'WAVE', 'both'],
  ['notifications have their sign', `${RESOURCES}/drawable-hdpi/notification_icon.png`, 'PNG', 'both'],
  ['iPhones may speak plain http in a local network', `${APP}/Info.plist`, 'NSAllowsLocalNetworking', 'both'],
  ['they ask to, if the local service is there', `${APP}/Info.plist`, 'NSLocalNetworkUsageDescription', 'plain'],
  ['Android debug builds may, too', 'android/app/src/debug/AndroidManifest.xml', 'usesCleartextTraffic="true"', 'both'],
  ['the microphone stays on behind other apps', MANIFEST, 'foregroundServiceType="microphone"', 'both'],
  ['nobody is thought to share a screen', MANIFEST, 'SERVICE_MEDIA_PROJECTION" tools:node="remove"', 'both'],
  ['a lesson may turn a tablet', MANIFEST, 'PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY', 'both'],
  ['the parts of a voice engine may share their namespace', PROPERTIES, 'uniquePackageNames=false', 'both'],
  ['no package is compiled against an older Android', ROOT_GRADLE, 'it.compileSdk = rootProject.ext', 'both'],
  ['Android’s own dialogs are light, too', `${RESOURCES}/values/strings.xml`, '>light<', 'both'],
])('%s', (_, file, text, builds) => {
  const isIn = (folder: string) => readFileSync(join(folder, file), 'latin1').includes(text);
  expect({ plain: isIn(plain), full: isIn(full) }).toEqual({ plain: builds !== 'full', full: builds !== 'plain' });
});

test('phones ask for nothing that no page needs, whatever a package would like', () => {
  const manifest = readFileSync(join(full, MANIFEST), 'utf8');
  const permissions = [...manifest.matchAll(/<uses-permission android:name="[\w.]+\.(\w+)"(?!.*tools:node="remove")/g)];
  expect(permissions.map(([, name]) => name).sort()).toEqual([
    'AD_ID',
    'BLUETOOTH_CONNECT',
    'CAMERA',
    'FOREGROUND_SERVICE',
    'FOREGROUND_SERVICE_MICROPHONE',
    'INTERNET',
    'POST_NOTIFICATIONS',
    'READ_EXTERNAL_STORAGE',
    'RECORD_AUDIO',
    'SYSTEM_ALERT_WINDOW',
    'USE_FULL_SCREEN_INTENT',
    'VIBRATE',
    'WRITE_EXTERNAL_STORAGE',
  ]);
  const reasons = readFileSync(join(full, APP, 'Info.plist'), 'utf8').match(/NS\w+(?=UsageDescription)/g);
  expect(reasons?.sort()).toEqual(['NSCamera', 'NSMicrophone', 'NSPhotoLibrary', 'NSUserTracking']);
});

test('a second run changes nothing', async () => {
  /** The order of lines may change. */
  const contents = () =>
    globSync('{android,ios}/**/*', { cwd: full })
      .map((file) => join(full, file))
      .filter((file) => statSync(file).isFile())
      .map((file) => [file, readFileSync(file, 'latin1').split('\n').sort().join('\n')]);
  const before = contents();
  await prebuild(full, SETTINGS, '--no-clean');
  expect(contents()).toEqual(before);
});

test('what Android shows by itself comes through the channel for ordinary news', () => {
  const settings = JSON.parse(readFileSync('firebase.json', 'utf8'))['react-native'];
  expect(settings.messaging_android_notification_channel_id).toBe(TavoNotificationChannel.NORMAL);
});
