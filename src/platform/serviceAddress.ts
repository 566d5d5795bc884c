import { device } from './device';

/** Where the local service answers: the page's own address, or the development machine as a phone reaches it. */
export const localService =
  device.platform === 'web' && typeof location !== 'undefined'
    ? location.origin
    : process.env.EXPO_PUBLIC_LOCAL_SERVICE || 'http://localhost:8080';

/** No other service was named to the build. */
export const isLocal = !(process.env.EXPO_PUBLIC_API_URL || process.env.EXPO_PUBLIC_API_URL_STAGING);

/** Where the app finds what the service has beside its API. */
export const serviceAddress = (path: string): URL => new URL(path, process.env.EXPO_PUBLIC_API_URL || localService);
