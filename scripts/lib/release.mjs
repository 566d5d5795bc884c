import { createRequire } from 'node:module';
import { parseArgs } from 'node:util';

const fromExpo = createRequire(new URL('../../node_modules/expo/package.json', import.meta.url));

/**
 * The setting without which an Android build reaches no service: all but debug builds speak https only.
 * @param {string} folder
 * @param {string[]} options those of Expo's `run:android`
 * @param {Record<string, string | undefined>} [env]
 */
export function missingHost(folder, options, env = process.env) {
  const { values } = parseArgs({ args: options, options: { variant: { type: 'string' } }, strict: false });
  if (/debug(optimized)?$/i.test(String(values.variant ?? 'debug'))) return undefined;
  // Expo's own loader, which fills in what the project's files say: a release has some for itself.
  const settings = { ...env };
  fromExpo('@expo/env').loadProjectEnv(folder, { mode: 'production', silent: true, systemEnv: settings });
  const name = settings.EXPO_PUBLIC_CHANNEL === 'staging' ? 'EXPO_PUBLIC_API_URL_STAGING' : 'EXPO_PUBLIC_API_URL';
  return settings[name]?.startsWith('https://') ? undefined : name;
}
