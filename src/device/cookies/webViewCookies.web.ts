import type { WebViewCookies } from './types';

/** Written with the host's name or without one: a browser takes these for two cookies. */
function forget(name: string): void {
  for (const domain of ['', `; domain=${location.hostname}`]) {
    document.cookie = `${name}=; path=/; max-age=0${domain}`;
  }
}

export const sentByPhone = async (_url: string): Promise<string> => '';

/** In a browser the pages inside the app get cookies only when they open, and keep them like all pages. */
export const webViewCookies: WebViewCookies = {
  async set() {},
  async remove(_url, name) {
    forget(name);
  },
  async removeAll() {
    for (const cookie of document.cookie.split('; ').filter(Boolean)) forget(cookie.split('=')[0]!);
  },
};
