import type { RegionInfo } from '../../src/core/model/records.ts';
import type { Call } from '../http/call.ts';
import type { Routes } from '../http/routes.ts';

const COOKIE = 'tavo_region';

/** Pages that mark this browser as one from abroad or from Vietnam and then open the app. */
export const REGION_PAGES: Record<string, string> = {
  '/abroad': `${COOKIE}=abroad; Path=/; Max-Age=31536000; SameSite=Lax`,
  '/home': `${COOKIE}=home; Path=/; Max-Age=31536000; SameSite=Lax`,
};

export const isAbroad = ({ headers }: Call): boolean =>
  (headers.cookie ?? '').split(/;\s*/).includes(`${COOKIE}=abroad`);

export const regionRoutes: Routes = {
  'GET /region/info': (call): RegionInfo => ({ is_global: isAbroad(call) ? '1' : '0' }),
};
