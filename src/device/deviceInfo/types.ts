export interface DeviceInfo {
  /** The model as people know it, for instance "Moto G24". */
  model: string;
  appVersion: string;
  /** "android", "ios" or "web". */
  systemName: string;
  systemVersion: string;
}
