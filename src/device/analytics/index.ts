/* eslint-disable @typescript-eslint/no-require-imports -- Loaded only where it is linked. */
import { settings } from '../settings';

const vendor = (): typeof import('@react-native-firebase/analytics') =>
  require('@react-native-firebase/analytics');

/** Counts what customers do. Does nothing in a build without the service's settings; never throws. */
export async function logAnalyticsEvent(
  name: string,
  values: Record<string, unknown>,
): Promise<void> {
  if (!settings.NORVANTA_FIREBASE) return;
  try {
    const { getAnalytics, logEvent } = vendor();
    await logEvent(getAnalytics(), name, values);
  } catch (error) {
    console.warn('The analytics service failed', error);
  }
}
