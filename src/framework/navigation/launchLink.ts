import { launchUrl, onUrl } from '@/device/links';

let link: string | null = null;
let endListening = () => {};

/**
 * Keeps the link that the customer follows before there is a navigation to open it: a start takes its time, and without
 * a connection the app waits for one.
 */
export function listenForEarlyLinks(): void {
  endListening = onUrl((url) => (link = url));
}

/** Reads the link that launched the app, so that navigation can start without waiting for it. */
export async function readLaunchLink(): Promise<void> {
  const launch = await launchUrl().catch(() => null);
  link ??= launch;
}

/** The link, at the first call only: who signs in or out isn't thrown back to it. */
export function takeLaunchLink(): string | null {
  endListening();
  const taken = link;
  link = null;
  return taken;
}
