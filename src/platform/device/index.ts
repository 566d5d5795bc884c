import type { DeviceInfo } from './types';

export type { DeviceInfo };

const TABLET_SIDE = 600;

const localeTag = (globalThis.navigator?.languages?.[0] ?? globalThis.navigator?.language) || 'en';

function browserName(): string {
  const agent = globalThis.navigator?.userAgent ?? '';
  return /(Edg|Firefox|Chrome|Safari)\/[\d.]+/.exec(agent)?.[0] ?? 'Browser';
}

function shortSide(): number {
  return typeof window === 'undefined' ? 0 : Math.min(window.innerWidth, window.innerHeight);
}

/** Nothing here may fail: an odd locale must not keep the app from starting. */
function parseLocale(tag: string): Pick<DeviceInfo, 'region' | 'isRTL'> {
  try {
    const locale = new Intl.Locale(tag);
    return { region: locale.region ?? locale.maximize().region ?? '', isRTL: /^(ar|fa|he|ur)$/.test(locale.language) };
  } catch {
    return { region: '', isRTL: false };
  }
}

export const device: DeviceInfo = {
  modelName: browserName(),
  name: browserName(),
  reportsTablet: shortSide() >= TABLET_SIDE,
  platform: 'web',
  osVersion: '',
  appVersion: process.env.EXPO_PUBLIC_APP_VERSION ?? '1.0.0',
  buildNumber: process.env.EXPO_PUBLIC_BUILD_NUMBER ?? '0',
  localeTag,
  ...parseLocale(localeTag),
};
