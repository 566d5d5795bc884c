import { Config } from '@/core/config';
import { crashReports } from '@/platform/crashReports';
import { device } from '@/platform/device';

/** Comes before the rest of the app, so that its crashes are on record too. */
export const startCrashReports = (): void =>
  crashReports.start({ dsn: Config.CRASH_REPORT_DSN, release: device.appVersion, dist: device.buildNumber });
