import { settings } from '@/device/settings';

/** The parameters of a link that the app knows, each "key=value" as it stands in the URL. */
export type DeepLinkParams = string[];

const keys = ['slug', 'category', 'collectionId', 'collection'];

/** The attribution service resolves its short links itself. */
const isShortLink = (url: string) =>
  settings.NORVANTA_SHORT_LINK_HOST !== undefined &&
  url.includes(settings.NORVANTA_SHORT_LINK_HOST);

export function parseDeepLink(url: string | null | undefined): DeepLinkParams {
  if (!url || isShortLink(url)) return [];
  const [path = '', query] = url.replace(/^[^:]+:\/\//, '').split('?');

  const slug = /^product\/(.+)\/p$/.exec(path)?.[1];
  if (slug) return [`slug=${slug}`];
  if (query) return query.split('&').filter((part) => keys.some((key) => part.startsWith(key)));
  const category = /^plp-search\/(.+)$/.exec(path)?.[1];
  return category ? [`category=${category}`] : [];
}
