import { settings } from '@/device/settings';

/**
 * The address if it is a page of the courier's, and nothing for any other: a link from outside could open a screen with
 * any address.
 */
export function courierPage(address: unknown): string | undefined {
  const { origin } = new URL(settings.NORVANTA_COURIER_HOST);
  return typeof address === 'string' && address.startsWith(`${origin}/`) ? address : undefined;
}
