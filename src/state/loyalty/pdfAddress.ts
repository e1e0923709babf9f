import { settings } from '@/device/settings';

/** The address of a PDF that may be shown: it comes over https, or from a local store. Nothing for any other. */
export function pdfAddress(address = ''): string | undefined {
  const localStore = `${new URL(settings.NORVANTA_WEB_STORE).origin}/`;
  return /^https:\/\//i.test(address) || address.startsWith(localStore) ? address : undefined;
}
