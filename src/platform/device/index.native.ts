import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';

import type { DeviceInfo } from './types';

export type { DeviceInfo };

const locale = getLocales()[0];

export const device: DeviceInfo = {
  modelName: Device.modelName ?? '',
  name: Device.deviceName ?? '',
  reportsTablet: Device.deviceType === Device.DeviceType.TABLET,
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  osVersion: Device.osVersion ?? '',
  appVersion: Application.nativeApplicationVersion ?? '1.0.0',
  buildNumber: Application.nativeBuildVersion ?? '0',
  localeTag: locale?.languageTag ?? 'en',
  region: locale?.regionCode ?? '',
  isRTL: locale?.textDirection === 'rtl',
};
