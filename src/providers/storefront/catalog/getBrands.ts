import { getAllProductVendors } from './documents';
import { vendorKey } from './vendorKey';

/** Sends a document to the storefront for who lists its brands and categories. */
export type CatalogFetch = (
  query: string,
  request: { variables: Record<string, unknown> },
  options?: { headers: Record<string, string> },
) => Promise<{ data: any }>;

/** The brands of the first products, each once. */
export async function getBrands({ fetch }: { fetch: CatalogFetch }) {
  const { data } = await fetch(getAllProductVendors, { variables: { first: 250 } });
  const edges: { node: { vendor: string } }[] = data.products.edges;
  return [...new Set(edges.map(({ node }) => node.vendor))].map((name) => {
    const entityId = vendorKey(name);
    return { node: { entityId, name, path: `brands/${entityId}` } };
  });
}
