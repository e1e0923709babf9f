import { create } from 'zustand';

/** Links that no route takes, until the screen in front opens what they name. */
export const usePendingUrls = create<{ urls: string[] }>(() => ({ urls: [] }));

export const enqueueEvent = (url: string): void =>
  usePendingUrls.setState(({ urls }) => ({ urls: [...urls, url] }));

export function dequeueEvent(): string | undefined {
  const [url, ...urls] = usePendingUrls.getState().urls;
  if (url !== undefined) usePendingUrls.setState({ urls });
  return url;
}
