/* eslint-disable @typescript-eslint/no-require-imports -- Loaded only where it is linked. */
import { settings } from '../settings';
import type { CrashReporter } from './types';

export type { CrashReporter } from './types';

/**
 * Required at the call rather than imported, so that the native module is loaded only when
 * something is reported with the setting on.
 */
const vendor = (): typeof import('@react-native-firebase/crashlytics') =>
  require('@react-native-firebase/crashlytics');

export const crashReporter: CrashReporter = {
  async setAttributes(attributes) {
    // Without the setting both operations resolve having done nothing, and the vendor's module
    // stays unloaded.
    if (!settings.NORVANTA_FIREBASE) return;
    const { getCrashlytics, setAttributes } = vendor();
    await setAttributes(getCrashlytics(), attributes);
  },
  async recordError(error) {
    if (!settings.NORVANTA_FIREBASE) return;
    const { getCrashlytics, recordError } = vendor();
    recordError(getCrashlytics(), error);
  },
};
