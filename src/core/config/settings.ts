import { device } from '@/platform/device';
import { localService } from '@/platform/serviceAddress';

/** The service's own pages, from which no secret is kept. The local service has two names, so that pages can be foreign. */
const ownPages = (origins: string | undefined): string[] =>
  origins?.split(',') ??
  ['localhost', '127.0.0.1'].map((name) => localService.replace(/\/\/(localhost|127\.0\.0\.1)\b/, `//${name}`));

const crashReportDsn = (key: string | undefined, host: string | undefined): string =>
  key && host ? `https://${key}@${host}` : '';

const googleClient = (id: string | undefined): string => (id ? `${id}.apps.googleusercontent.com` : '');

/** The build's settings by release. They are written out one by one because the bundler replaces each name as a whole. */
export const settings = {
  production: {
    api: process.env.EXPO_PUBLIC_API_URL || localService,
    payment: process.env.EXPO_PUBLIC_PAYMENT_URL || `${localService}/pages/payment`,
    domain: process.env.EXPO_PUBLIC_DOMAIN_URL || localService,
    googleClientId: googleClient(process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID),
    crashReportDsn: crashReportDsn(process.env.EXPO_PUBLIC_CRASH_REPORT_KEY, process.env.EXPO_PUBLIC_CRASH_REPORT_HOST),
  },
  staging: {
    api: process.env.EXPO_PUBLIC_API_URL_STAGING || localService,
    payment: process.env.EXPO_PUBLIC_PAYMENT_URL_STAGING || `${localService}/pages/payment`,
    domain: process.env.EXPO_PUBLIC_DOMAIN_URL_STAGING || localService,
    googleClientId: googleClient(process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_STAGING),
    crashReportDsn: crashReportDsn(
      process.env.EXPO_PUBLIC_CRASH_REPORT_KEY_STAGING,
      process.env.EXPO_PUBLIC_CRASH_REPORT_HOST_STAGING,
    ),
  },
  region: process.env.EXPO_PUBLIC_REGION_URL || `${localService}/region`,
  update: process.env.EXPO_PUBLIC_UPDATE_URL || localService,
  translate: process.env.EXPO_PUBLIC_TRANSLATE_URL || localService,
  images: process.env.EXPO_PUBLIC_IMAGE_URL || localService,
  videos: process.env.EXPO_PUBLIC_VIDEO_URL || localService,
  /** Recorded lessons. A browser reads them only where their host lets other sites read. */
  demoVideos: process.env.EXPO_PUBLIC_DEMO_VIDEO_URL || localService,
  website: process.env.EXPO_PUBLIC_WEBSITE_URL || `${localService}/pages`,
  ownPages: ownPages(process.env.EXPO_PUBLIC_OWN_PAGES),
  /** First part of the marketing events' names, by the learner's path. */
  marketingPrefix: {
    global: process.env.EXPO_PUBLIC_MARKETING_PREFIX_GLOBAL,
    vietnam: process.env.EXPO_PUBLIC_MARKETING_PREFIX_VN,
  },
  storePage:
    (device.platform === 'ios' ? process.env.EXPO_PUBLIC_STORE_PAGE_IOS : process.env.EXPO_PUBLIC_STORE_PAGE) ?? '',
};
