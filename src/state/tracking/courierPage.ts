import { settings } from '@/device/settings';

/**
 * The address of a page of the courier's, and nothing for any other: a link from outside can open a screen with
 * whatever it likes in place of one.
 */
export function courierPage(address: unknown): string | undefined {
  const { origin } = new URL(settings.NORVANTA_COURIER_HOST);
  return typeof address === 'string' && address.startsWith(`${origin}/`) ? address : undefined;
}
