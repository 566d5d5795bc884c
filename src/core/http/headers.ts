import { Config } from '@/core/config';
import { device } from '@/platform/device';
import { getAppLanguage } from '@/platform/storage';

const language = device.localeTag.split('-')[0] ?? '';

/** The device's language when the app speaks it. */
export const defaultLocale = ['vi', 'en', 'th'].includes(language) ? language : 'en';

const product = Config.IS_STAGING ? 'TavoStg' : 'Tavo';
const system = device.platform === 'android' ? device.osVersion : '';

export const USER_AGENT = `${product}/${device.appVersion} (com.tavo.user; build:${device.buildNumber}; android ${system}) http/1`;

/** A browser names itself and refuses another name. */
export const fixedHeaders: Record<string, string> = device.platform === 'web' ? {} : { 'User-Agent': USER_AGENT };

export const acceptLanguage = (): string => `${getAppLanguage() ?? defaultLocale};q=1.0`;
