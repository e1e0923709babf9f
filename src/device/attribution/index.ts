/* eslint-disable @typescript-eslint/no-require-imports -- Loaded only where it is linked. */
import { settings } from '../settings';
import type { AttributionOptions } from './types';

export type { AttributionOptions } from './types';

/** Nothing in a build without the service's settings. */
const vendor = (): typeof import('react-native-appsflyer').default | undefined =>
  settings.NORVANTA_APPSFLYER_DEV_KEY ? require('react-native-appsflyer').default : undefined;

/** Starts the attribution service. Never throws. */
export async function startAttribution(options: AttributionOptions): Promise<void> {
  try {
    await vendor()?.initSdk(options);
  } catch (error) {
    console.warn('The attribution service failed', error);
  }
}

/** Reports an event, and gives the service's answer; rejects when it refuses the event. */
export const logAttributionEvent = async (
  name: string,
  values: Record<string, unknown>,
): Promise<unknown> => vendor()?.logEvent(name, values);

/** Tells whose events these are from now on. */
export const setAttributionCustomer = async (id: string): Promise<void> =>
  vendor()?.setCustomerUserId(id);
