export interface DeviceInfo {
  /** As the maker names the model; on the web, the browser. */
  modelName: string;
  /** The name that the owner gave the device. */
  name: string;
  reportsTablet: boolean;
  platform: 'android' | 'ios' | 'web';
  osVersion: string;
  appVersion: string;
  /** "0" where the platform reports none. */
  buildNumber: string;
  /** First preferred locale, as in "vi-VN". */
  localeTag: string;
  /** Region of that locale, as in "VN", or "". */
  region: string;
  isRTL: boolean;
}
