import { settings } from '@/device/settings';
import { codeOf } from '@/framework/utilities/codeOf';

const { origin } = new URL(settings.NORVANTA_WEB_STORE);

/** Whether an address is the web store's own. On the way to an order the customer also sees pages of banks. */
export function isStorePage(url: string): boolean {
  try {
    return new URL(url).origin === origin;
  } catch {
    return false;
  }
}

/**
 * A script that does nothing on pages of others. They get its text too, but can't have it run: no page can forge its
 * own `location`, and nothing else is looked at before.
 */
export const onStorePages = (code: string): string =>
  `if (location.origin === ${codeOf(origin)}) {\n${code}\n}\ntrue;`;
