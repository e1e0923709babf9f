import { isStorePage } from './webStore';

/** The group of the placed orders, if an address is that of the web store's confirmation. */
export function orderGroupIn(url: string): string | undefined {
  if (!isStorePage(url)) return undefined;
  const { pathname, searchParams } = new URL(url);
  const group = pathname.includes('/orderPlaced') ? searchParams.get('og') : null;
  return group && /^\d[\d-]*$/.test(group) ? group : undefined;
}
