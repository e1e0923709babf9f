import { NormalizeProductDetail } from '../catalog/normalizers/NormalizeProductDetail';
import type { CatalogSku, NormalizedProductDetail } from '../catalog/types';
import { isKit } from './isKit';
import { showSku } from './showSku';

/**
 * What can be bought of a kit, each by itself: the whole kit, and then the parts that anybody sells. Empty for a
 * product that isn't a kit.
 */
export function kitParts(kit: NormalizedProductDetail): NormalizedProductDetail[] {
  if (!isKit(kit)) return [];
  const parts = new Map<string, NormalizedProductDetail>();
  for (const { sku, product } of kit.items.flatMap(withItsParts)) {
    // Sizes of a kit can share parts.
    if (!sku?.sellers?.length || parts.has(sku.itemId)) continue;
    // Its own categories say from which age on one may buy it.
    const [own = kit] = NormalizeProductDetail(product && { ...product, items: [sku] });
    parts.set(sku.itemId, {
      ...showSku(own, sku),
      name: sku.nameComplete || sku.name,
      maximum_units_to_sell: kit.maximum_units_to_sell || own.maximum_units_to_sell,
    });
  }
  return [...parts.values()];
}

const withItsParts = (sku: CatalogSku): NonNullable<CatalogSku['kitItems']> => [
  { sku },
  ...(sku.kitItems ?? []),
];
