import { launchUrl } from '@/device/links';

let link: string | null = null;

/** Reads the link that launched the app, so that navigation can start without waiting for it. */
export async function readLaunchLink(): Promise<void> {
  link = await launchUrl().catch(() => null);
}

/** The link, at the first call only: who signs in or out isn't thrown back to it. */
export function takeLaunchLink(): string | null {
  const taken = link;
  link = null;
  return taken;
}
