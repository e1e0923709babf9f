/*
 * Turns a cart line into the description of a product. Specifications without a name are left out,
 * the others keep their first value, and category paths and pictures come from the helpers below.
 */
import { pictureUrl } from '../../catalog/pictureUrl';
import type { OrderFormLine } from '../types';

/** A line of the platform's cart, without its prices. */
export const describeLine = (line: OrderFormLine) => ({
  id: line.id,
  name: line.name,
  brand: line.additionalInfo?.brandName,
  categories: categoryPaths(line),
  quantity: line.quantity,
  selectedSku: (line.skuSpecifications ?? []).flatMap(({ fieldName, fieldValues = [] }) =>
    fieldName ? { displayName: fieldName, value: fieldValues[0] ?? '' } : [],
  ),
  selectedSkuImage: '',
  uniqueId: line.uniqueId,
  availability: line.availability,
  path: line.detailUrl,
  images: pictures(line),
  offerings: line.offerings,
  isGift: line.isGift,
  isFree: line.sellingPrice === 0,
});

/** "/Despensa/" and "/Despensa/Arroz/" for two categories, whose numbers `Object.values` sorts. */
function categoryPaths({ productCategories }: OrderFormLine): string[] {
  // Keys that are whole numbers come in ascending order, however they were written: 731, 7, 73 are
  // read as 7, 73, 731. The paths are right as long as a parent has a lower number than its
  // children.
  const names = Object.values(productCategories ?? {});
  return names.map((_, index) => `/${names.slice(0, index + 1).join('/')}/`);
}

function pictures({ imageUrl, imageUrls }: OrderFormLine): { url: string }[] {
  // `imageUrls` counts only when `imageUrl` is null or undefined.
  const url = imageUrl ?? imageUrls?.at3x;
  return url ? [{ url: pictureUrl(url) }] : [];
}
