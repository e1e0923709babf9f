import { takeLaunchUrl } from '../links/pendingUrls';

let link: string | null = null;

/** Reads the link that launched the app, so that navigation can start without waiting for it. */
export async function readLaunchLink(): Promise<void> {
  link ??= await takeLaunchUrl();
}

/** The link, at the first call only. */
export function takeLaunchLink(): string | null {
  const taken = link;
  link = null;
  return taken;
}
