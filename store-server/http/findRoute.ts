import type { Handler, Routes } from './types';

type FindRoute = (
  method: string,
  path: string,
) => { handler: Handler; params: Record<string, string> } | undefined;

/** Compiles routes into a search for the one that takes a request. */
export function createFindRoute(routes: Routes): FindRoute {
  const compiled = Object.entries(routes).map(([route, handler]) => {
    const pattern = route.replaceAll('.', '\\.').replace(/:(\w+)/g, '(?<$1>[^/]+)');
    return { pattern: new RegExp(`^${pattern}$`), handler };
  });

  return (method, path) => {
    for (const { pattern, handler } of compiled) {
      const match = pattern.exec(`${method} ${path}`);
      if (match) return { handler, params: { ...match.groups } };
    }
    return undefined;
  };
}
