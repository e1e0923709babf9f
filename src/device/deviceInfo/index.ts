import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export interface DeviceInfo {
  /** The model as people know it, for instance "Moto G24". */
  model: string;
  appVersion: string;
  /** "android", "ios" or "web". */
  systemName: string;
  systemVersion: string;
}

export const deviceInfo: DeviceInfo = {
  model: Device.modelName || 'unknown',
  appVersion: Constants.expoConfig?.version ?? 'unknown',
  systemName: Platform.OS,
  systemVersion: Device.osVersion || 'unknown',
};
