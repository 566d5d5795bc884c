import { createRequire } from 'node:module';
import { parseArgs } from 'node:util';

const fromExpo = createRequire(new URL('../../node_modules/expo/package.json', import.meta.url));

const ANSWERS_WITHIN_MS = 3000;

/** Which services a build with these options of Expo's `run:android` or `run:ios` talks to. */
function hostsOf(folder, options, env) {
  const kinds = { variant: { type: 'string' }, configuration: { type: 'string' } };
  const { variant, configuration } = parseArgs({ args: options, options: kinds, strict: false }).values;
  const isDebug = /debug(optimized)?$/i.test(String(variant ?? configuration ?? 'debug'));
  // Expo's own loader, which fills in what the project's files say: a release has some for itself.
  const settings = { ...env };
  const mode = isDebug ? 'development' : 'production';
  fromExpo('@expo/env').loadProjectEnv(folder, { mode, silent: true, systemEnv: settings });
  const name = settings.EXPO_PUBLIC_CHANNEL === 'staging' ? 'EXPO_PUBLIC_API_URL_STAGING' : 'EXPO_PUBLIC_API_URL';
  return { isDebug, name, host: settings[name], local: settings.EXPO_PUBLIC_LOCAL_SERVICE };
}

/**
 * The setting without which an Android build reaches no service: all but debug builds speak https only.
 * @param {string} folder
 * @param {string[]} options
 * @param {Record<string, string | undefined>} [env]
 */
export function missingHost(folder, options, env = process.env) {
  const { isDebug, name, host } = hostsOf(folder, options, env);
  return isDebug || host?.startsWith('https://') ? undefined : name;
}

/**
 * Whether the local service answers where the build looks for it, if it has no other one: an app without a service only
 * complains about the connection.
 * @param {string} folder
 * @param {string[]} options
 * @param {Record<string, string | undefined>} [env]
 */
export async function findsService(folder, options, env = process.env) {
  const { host, local } = hostsOf(folder, options, env);
  if (host) return true;
  const signal = AbortSignal.timeout(ANSWERS_WITHIN_MS);
  return fetch(`${local}/ping`, { signal }).then(
    ({ ok }) => ok,
    () => false,
  );
}
