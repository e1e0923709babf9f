/**
 * The app path of a link that content gives, as in "plp-search/supermercado" or "plp-search/?collection=13361".
 * The list bears the title whatever its own name is.
 */
export function titledLink(link: string, title: string | undefined, isExpress: boolean): string {
  const name = title ? `${link.includes('?') ? '&' : '?'}name=${encodeURIComponent(title)}` : '';
  // Each store has its own lists; a product has one page for both. Some content names the express store itself.
  const store = isExpress && !/^(product|vrumo)\//.test(link) ? '/vrumo/' : '/';
  return `${store}${link}${name}`;
}

/**
 * The app path of a link whose title counts only where the list has no name of its own: a collection's. Else it is like
 * `titledLink`.
 */
export const listLink = (link: string, title: string | undefined, isExpress: boolean): string =>
  titledLink(link, link.includes('collection') ? title : undefined, isExpress);
