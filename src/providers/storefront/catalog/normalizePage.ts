/**
 * Turns the service's pages into named links under a locale; body and bodySummary pass through,
 * and a missing list stays undefined.
 */
export interface Page {
  id: string;
  title: string;
  handle: string;
  body?: string;
  bodySummary?: string;
}

export const normalizePage = ({ title, handle, ...page }: Page, locale = 'en-US') => ({
  ...page,
  url: `/${locale}/${handle}`,
  name: title,
});

export const normalizePages = (edges?: { node: Page }[], locale?: string) =>
  edges?.map(({ node }) => normalizePage(node, locale));
