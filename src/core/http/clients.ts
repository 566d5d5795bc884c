import { Config } from '@/core/config';
import { StorageKey } from '@/platform/storage';

import { HTTPClient } from './HTTPClient';

const DEFAULT_API_CONFIG = { url: Config.API_URL, timeout: 10_000 };

const client = (path: string) =>
  new HTTPClient(
    DEFAULT_API_CONFIG.url + path,
    DEFAULT_API_CONFIG.timeout,
    StorageKey.ACCESS_TOKEN,
    StorageKey.REFRESH_TOKEN,
  );

export const v1 = client('/v1.1');
export const v2 = client('/v1.2');
export const noVersion = client('');
export const region = new HTTPClient(Config.REGION_URL, DEFAULT_API_CONFIG.timeout);
