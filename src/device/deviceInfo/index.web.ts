import Constants from 'expo-constants';

import type { DeviceInfo } from './types';

/** Browsers say little of the device that they run on. */
export const deviceInfo: DeviceInfo = {
  model: 'unknown',
  appVersion: Constants.expoConfig?.version ?? 'unknown',
  systemName: 'web',
  systemVersion: 'unknown',
};
