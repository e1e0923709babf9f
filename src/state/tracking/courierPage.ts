import { settings } from '@/device/settings';

/**
 * The address of a page of the courier's, and nothing for any other: a link from outside can open a screen with
 * whatever address it likes.
 */
export const courierPage = (address = ''): string | undefined =>
  address.startsWith(`${new URL(settings.NORVANTA_COURIER_HOST).origin}/`) ? address : undefined;
