/* eslint-disable @typescript-eslint/no-require-imports -- Loaded only where it is linked. */
import { settings } from '../settings';
import type { AttributionOptions } from './types';

export type { AttributionOptions } from './types';

type Vendor = typeof import('react-native-appsflyer').default;

async function attempt(work: (vendor: Vendor) => Promise<unknown>): Promise<void> {
  if (!settings.NORVANTA_APPSFLYER_DEV_KEY) return;
  try {
    await work(require('react-native-appsflyer').default);
  } catch (error) {
    console.warn('The attribution service failed', error);
  }
}

/** Starts the attribution service. Does nothing in a build without its settings; never throws. */
export const startAttribution = (options: AttributionOptions): void =>
  void attempt((vendor) => vendor.initSdk(options));

/** Reports a marketing event. Never throws. */
export const logAttributionEvent = (name: string, values: Record<string, unknown>): void =>
  void attempt((vendor) => vendor.logEvent(name, values));
