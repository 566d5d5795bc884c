/** `npm run android` and `npm run ios`: builds the app with Expo's tools, and starts it on a phone. */
import { rmSync } from 'node:fs';
import { join } from 'node:path';

import { fingerprint, once } from './lib/fingerprint.mjs';
import { findsService, missingHost } from './lib/hosts.mjs';
import { prepare } from './lib/prepare.mjs';
import { projectNode, root, run } from './lib/run.mjs';

const [platform, ...options] = process.argv.slice(2);
const expo = (args, more) => run(projectNode, ['node_modules/expo/bin/cli', ...args], more);

await prepare();

const stop = (reason) => {
  console.error(`Nothing was built: ${reason}`);
  process.exit(1);
};

const missing = platform === 'android' && missingHost(root, options);
if (missing) {
  stop(`this release would reach no service, as Android speaks plain http in debug builds only.
Give ${missing} an https address, in .env.local or in the environment.`);
}
if (!(await findsService(root, options))) {
  stop(`the app would find no service.
Start it with PHONES=1 npm start, which prints the command for this build.`);
}

/** Expo makes the native project only if there is none: one made of older settings has to go. */
const { output: config } = await expo(['config', '--json'], { isQuiet: true });
const parts = [
  'plugins',
  ...['app-icon.png', 'adaptive-icon.png', 'splash.png', 'notifications'].map((name) => `assets/${name}`),
  ...['google-services.json', 'GoogleService-Info.plist', 'package-lock.json'],
];
await once(`dist/${platform}-project.stamp`, fingerprint(parts, config), () =>
  rmSync(join(root, platform), { recursive: true, force: true }),
);

// Expo says itself what went wrong, and would write to tsconfig.json.
const env = { EXPO_NO_TYPESCRIPT_SETUP: '1' };
const { code } = await expo([`run:${platform}`, ...options], { isInteractive: true, mayFail: true, env });
process.exitCode = code;
