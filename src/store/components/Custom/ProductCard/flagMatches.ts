import type { ShownProduct } from '@/state/catalog/types';
import type { CustomFlag } from '@/state/machines/cmsManager/types';

const matchers: Record<string, (product: ShownProduct, id: string) => boolean | undefined> = {
  skus: ({ price }, ids) => ids.split(',').some((id) => id.trim() === price?.itemId),
  product: (product, id) => product.id === id,
  category: ({ categoryId }, id) => categoryId === id,
  collection: ({ productClusters }, id) => productClusters?.some((cluster) => cluster.id === id),
};

/** Whether the content team has put this flag on the product. A flag without an id is on none. */
export const flagMatches = ({ type, id }: Partial<CustomFlag>, product: ShownProduct): boolean =>
  !!id && !!type && Object.hasOwn(matchers, type) && !!matchers[type]!(product, id);
