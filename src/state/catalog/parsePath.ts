import { decodeText } from '@/framework/utilities/decodeText';
import { withoutAccents } from '@/framework/utilities/withoutAccents';

/** Which auction a list belongs to: that of a search, or that of a category. */
export type ParsedPath = { searchQuery: string } | { category: { id: string } };

const partOf = (path: string, name: string) => new RegExp(`${name}=([^&]*)`).exec(path)?.[1];

/** Which auction a route's path leads to. Undefined where there are none, and null for a path that names no list. */
export function parsePath(path?: string, enabled?: boolean): ParsedPath | null | undefined {
  if (!path || path === '/home' || !enabled) return undefined;
  const collection = /collection=(\d+)/.exec(path)?.[1];
  if (collection) return { searchQuery: collection };
  const words = partOf(path, 'department') ?? partOf(path, 'term');
  if (words !== undefined) return { searchQuery: withoutAccents(decodeText(words)) };

  const [place = ''] = path.split('?');
  // A link of the app's own scheme begins without the slash.
  const [, list = ''] = place.split('plp-search');
  const names = list.split('/').filter(Boolean).slice(0, 3);
  if (names.length === 0) return null;
  const slugs = names.map((name) => withoutAccents(decodeText(name).replace(/\s+/g, '-')));
  return { category: { id: `/${slugs.join('/')}` } };
}
