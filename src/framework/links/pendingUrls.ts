import { launchUrl } from '@/device/links';

const pending: string[] = [];

export const enqueueEvent = (url: string): void => void pending.push(url);
export const dequeueEvent = (): string | undefined => pending.shift();

let launched = false;

/**
 * The URL that started the app, at the first call only: screens that look for links come and go, and a
 * customer who came by a link isn't thrown back to it.
 */
export async function takeLaunchUrl(): Promise<string | null> {
  if (launched) return null;
  launched = true;
  return launchUrl().catch(() => null);
}
