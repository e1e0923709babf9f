import { hasRoute } from '../navigation/linkTo';

/** Whether a link of content leads to a collection. */
export const isCollection = (link: unknown): boolean => String(link).includes('collection');

/**
 * The app path of a link that content gives, as in "plp-search/supermercado" or "plp-search/?collection=13361".
 * The list bears the title whatever its own name is. Documents may hold null or a number in the place of a link, which
 * mustn't end the app at a press.
 */
export function titledLink(link: unknown, title: string | undefined, isExpress: boolean): string {
  const path = String(link ?? '').replace(/^\/+/, '');
  const name = title ? `${path.includes('?') ? '&' : '?'}name=${encodeURIComponent(title)}` : '';
  return `${isExpress && !isForBoth(path) ? '/vrumo/' : '/'}${path}${name}`;
}

/**
 * Each store has its own lists. Products have one page for both, and so has the loyalty programme. Some content names
 * the express store itself.
 */
const isForBoth = (path: string) =>
  /^(product|vrumo)\//.test(path) || (hasRoute(`/${path}`) && !hasRoute(`/vrumo/${path}`));

/**
 * The app path of a link whose title counts only where the list has no name of its own: a collection's. Else it is like
 * `titledLink`.
 */
export const listLink = (link: unknown, title: string | undefined, isExpress: boolean): string =>
  titledLink(link, isCollection(link) ? title : undefined, isExpress);
