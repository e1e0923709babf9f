/**
 * The app path of a link that content gives, as in "plp-search/supermercado" or "plp-search/?collection=13361".
 * A collection has no name of its own, so its link brings the title along.
 */
export function listLink(link: string, name?: string, isExpress = false): string {
  const title = name && link.includes('collection') ? `&name=${encodeURIComponent(name)}` : '';
  return `${isExpress ? '/vrumo/' : '/'}${link}${title}`;
}
