import type { Routes } from '../http/routes.ts';
import { AUDIENCES, configurationItems, STICKER_PACKAGES } from '../world/configuration.ts';
import { COUNTRIES } from '../world/countries.ts';
import { LEVELS } from '../world/levels.ts';

/** What the app reads before anybody has signed in. */
export const configurationRoutes: Routes = {
  'GET /ping': () => 'pong',
  'GET /v1.2/configurations': ({ origin, language }) => configurationItems(origin, language),
  'GET /v1.2/configurations/phone-codes': () => COUNTRIES,
  'GET /v1.2/configurations/levels': () => LEVELS,
  'GET /v1.2/configurations/user-audiences': () => AUDIENCES,
  'GET /v1.1/chat/emotion-packages': () => STICKER_PACKAGES,
  'GET /v1.2/app-versions/latest': ({ query }) => ({
    version_information: { version: query.version ?? '1.0.0', force: false },
  }),
  'POST /v1.1/tr/auth-rec': () => ({}),
  'POST /v1.1/tracking/events': () => ({}),
};
