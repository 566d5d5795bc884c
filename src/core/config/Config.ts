import { updates } from '@/platform/updates';

import { settings } from './settings';

const app = {
  persistNavigation: 'dev' as 'always' | 'dev' | 'prod' | 'never',
  catchErrors: 'always',
  /** On these routes the hardware back key leaves the app. */
  exitRoutes: ['SearchRoom', 'Room'],
};

const shared = {
  REGION_URL: settings.region,
  ENABLE_DEBUGGER_VIEWER: false,
  UPDATE_MANIFEST_URL: `${settings.update}/api/manifest?project=tavo`,
};

const endingInSlash = (url: string): string => (url.endsWith('/') ? url : `${url}/`);

/** The settings of an update channel; a build of no known channel is a production app that reports like a trial one. */
function environmentOf(channel: string | undefined) {
  const isStaging = channel === 'staging';
  const isProduction = channel === 'production';
  const release = isStaging ? settings.staging : settings.production;
  return {
    ...shared,
    API_URL: release.api,
    GOOGLE_CLIENT_ID: release.googleClientId,
    IS_STAGING: isStaging,
    PAYMENT_URL: release.payment,
    DOMAIN_URL: isStaging || isProduction ? endingInSlash(release.domain) : release.domain,
    UPDATE_CHANNEL_NAME: isProduction ? 'production' : 'staging',
    CRASH_REPORT_DSN: isProduction ? settings.production.crashReportDsn : settings.staging.crashReportDsn,
  };
}

/** Put together once at start; nothing changes it afterwards. */
export const Config = Object.freeze({ ...app, ...environmentOf(updates.channel) });
