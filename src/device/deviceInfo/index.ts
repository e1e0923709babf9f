/*
 * Describes the phone once, at loading, with "unknown" for a model or version that can't be told.
 */
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

import type { DeviceInfo } from './types';

export const deviceInfo: DeviceInfo = {
  model: Device.modelName || 'unknown',
  appVersion: Constants.expoConfig?.version ?? 'unknown',
  systemName: Platform.OS,
  systemVersion: Device.osVersion || 'unknown',
};
