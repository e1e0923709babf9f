import { launchUrl, onUrl } from '@/device/links';

let link: string | null = null;
let reading: Promise<void> | undefined;
let endListening = () => {};

/**
 * Keeps the link that launched the app, or one that the customer follows before there is a navigation to open it: a
 * start takes its time, and without a connection the app waits for one. On Android a run can be launched again.
 */
export function listenForEarlyLinks(): void {
  endListening = onUrl((url) => (link = url));
  reading = launchUrl()
    .catch(() => null)
    .then((launch) => void (link ??= launch));
}

/** Waits for the link that launched the app, so that navigation can start without waiting for it. */
export const readLaunchLink = async (): Promise<void> => reading;

export const hasLaunchLink = (): boolean => link !== null;

/** The link, at the first call only: who signs in or out isn't thrown back to it. */
export function takeLaunchLink(): string | null {
  endListening();
  const taken = link;
  link = null;
  return taken;
}
