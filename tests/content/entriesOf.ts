import type { RouteEntry, RouteTree } from '@/framework/documents';

interface FoundEntry {
  entry: RouteEntry;
  /** The names of the navigators around it and its own. */
  names: string[];
  /** A link to it, with a value for each parameter. */
  link: string;
}

/** The entries of a route tree, at any depth, in its order. */
export function entriesOf({ screens = {} }: Pick<RouteTree, 'screens'> | RouteEntry): FoundEntry[] {
  return Object.entries(screens).flatMap(([name, entry]) => {
    const own = linkOf(entry.path ?? name);
    const inner = entriesOf(entry).map((each) => ({
      ...each,
      names: [name, ...each.names],
      link: own + each.link,
    }));
    return [{ entry, names: [name], link: own }, ...inner];
  });
}

const linkOf = (path: string) =>
  path
    .split('/')
    .filter(Boolean)
    .map((part) => `/${part.replace(/^:|\?$/g, '')}`)
    .join('');
