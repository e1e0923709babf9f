import { openUrl } from '@/device/links';

/** Content may hold any address. These would run code in a browser, or reach into the phone's files. */
const refused = /^(javascript|vbscript|data|file|content|blob|about|intent):/i;
/** Browsers skip blanks and control characters before and within the name of a protocol. */
const skipped = /[\x00-\x20]/g;

/** Whether a link that content gives is a whole address, as of a page or a telephone, and no path of the app. */
export const isAddress = (link: string): boolean => /^\s*[a-z][a-z\d.+-]*:/i.test(link);

/** Opens an address in the browser or the app that the system has for it. Fails when it can't be opened. */
export async function openAddress(address: string): Promise<void> {
  if (refused.test(address.replace(skipped, ''))) {
    throw new Error(`Addresses of this kind aren't opened: ${address.slice(0, 40)}`);
  }
  // Content may bring blanks along, which an Android phone finds no app for.
  await openUrl(address.trim());
}
