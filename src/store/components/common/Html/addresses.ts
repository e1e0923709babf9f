import { settings } from '@/device/settings';

/** The store's own files lie on its image host. */
const files = /^\/arquivos(?=[/?#]|$)/;
const drawn = /^data:image\/(?:png|jpe?g|gif|webp);base64,/i;

/** A full address for one that stands in a page of the web store. */
function fullAddress(text: string, page: string): URL | undefined {
  try {
    return new URL(text.trim().replace(files, `${settings.NORVANTA_IMAGE_HOST}/arquivos`), page);
  } catch {
    return undefined;
  }
}

export function pictureAddress(text: string | undefined, page: string): string | undefined {
  if (!text) return undefined;
  if (drawn.test(text)) return text;
  const address = fullAddress(text, page);
  if (!address || !/^https?:$/.test(address.protocol)) return undefined;
  // On a page over https browsers load its pictures over https too, and phones refuse others.
  return page.startsWith('https:') ? address.href.replace(/^http:/, 'https:') : address.href;
}

/** The address that a link may lead to. One to a place within its own page leads nowhere: that page isn't shown. */
export function linkAddress(text: string | undefined, page: string): string | undefined {
  if (!text || text.trim().startsWith('#')) return undefined;
  const address = fullAddress(text, page);
  return address && /^(?:https?|mailto|tel):$/.test(address.protocol) ? address.href : undefined;
}
