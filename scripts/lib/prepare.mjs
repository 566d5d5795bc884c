import { fingerprint, once } from './fingerprint.mjs';
import { arePackagesIn } from './packages.mjs';
import { projectNode, run, step } from './run.mjs';

const install = () =>
  step('Installing packages (the first time this takes a minute or two)', () =>
    run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], { isQuiet: true }),
  );

/** Everything that a start or a test needs on a machine that has just cloned the project. */
export async function prepare() {
  if (!arePackagesIn()) await install();
  await run(projectNode, ['art/build.ts'], { isQuiet: true });
  await run(projectNode, ['scripts/web-fonts.ts'], { isQuiet: true });
}

const SOURCES = [
  ...['metro.config.cjs', 'app.json', 'app.config.ts', 'package-lock.json', '.env', '.env.local'],
  ...['index.ts', 'src', 'public', 'assets'],
];

/** For the local service, with the page for trying things by hand. */
const env = { EXPO_PUBLIC_WORKBENCH: '1' };

const build = (folder, what, args, more = {}) =>
  once(`dist/${folder}.stamp`, fingerprint(SOURCES, { ...env, ...more, args }), () =>
    step(`Building ${what} into dist/${folder}`, () =>
      run(projectNode, ['node_modules/expo/bin/cli', 'export', ...args, '--output-dir', `dist/${folder}`], {
        isQuiet: true,
        env: { ...env, ...more },
      }),
    ),
  );

const WEB = ['--platform', 'web'];

/** Builds the browser app unless it stands there already. */
export const buildWeb = () => build('web', 'the browser app', WEB);

/** The same with the phones' own components, for the journeys that try them. */
export const buildPhoneUi = () => build('phone-ui', 'the browser app', WEB, { TAVO_UI: 'phone' });

/** The Android app as plain JavaScript, for the journey that starts it without a phone. */
export const buildAndroid = () =>
  build('android-start', 'the Android app', ['--platform', 'android', '--no-bytecode', '--no-minify']);
