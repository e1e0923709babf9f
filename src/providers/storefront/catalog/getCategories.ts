/*
 * Lists up to 250 of the shop's collections as categories, or none when the answer has no
 * collections.
 */
import { getSiteCollectionsQuery } from './documents';
import type { CatalogFetch } from './getBrands';
import { normalizeCategory, type Collection } from './normalizeCategory';

export async function getCategories({ fetch, locale }: { fetch: CatalogFetch; locale?: string }) {
  // The third argument is passed only with a locale.
  const { data } = await fetch(
    getSiteCollectionsQuery,
    { variables: { first: 250 } },
    ...(locale ? [{ headers: { 'Accept-Language': locale } }] : []),
  );
  const edges: { node: Collection }[] = data?.collections?.edges ?? [];
  return edges.map(({ node }) => normalizeCategory(node));
}
