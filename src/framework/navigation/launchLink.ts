import { launchUrl } from '@/device/links';

let read = false;
let link: string | null = null;

/**
 * Reads the link that launched the app, so that navigation can start without waiting for it. It counts
 * once per run: a customer who came by a link isn't thrown back to it when the app is mounted again.
 */
export async function readLaunchLink(): Promise<void> {
  if (read) return;
  read = true;
  link = await launchUrl().catch(() => null);
}

/** The link, at the first call only. */
export function takeLaunchLink(): string | null {
  const taken = link;
  link = null;
  return taken;
}
