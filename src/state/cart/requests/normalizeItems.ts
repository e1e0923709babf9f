import { pictureUrl } from '../../catalog/pictureUrl';
import type { CartItem, OrderFormLine } from '../types';

/** The platform's lines as the cart shows them: money in pesos. */
export const normalizeItems = (lines?: OrderFormLine[] | null): CartItem[] =>
  (lines ?? []).map((line, index) => ({
    id: line.id,
    name: line.name,
    brand: line.additionalInfo?.brandName,
    categories: categoryPaths(line),
    quantity: line.quantity,
    selectedSku: (line.skuSpecifications ?? []).map(({ fieldName, fieldValues }) => ({
      displayName: fieldName,
      value: fieldValues[0] ?? '',
    })),
    selectedSkuImage: '',
    uniqueId: line.uniqueId,
    availability: line.availability,
    path: line.detailUrl,
    images: pictures(line),
    offerings: line.offerings,
    priceDefinition: line.priceDefinition,
    quantityCartSimulation: unitsSold(line),
    price: {
      value: (line.sellingPrice * line.quantity) / 100,
      listPrice: line.listPrice / 100,
      discountPercentage: discountPercentage(line),
    },
    isGift: line.isGift,
    isFree: line.sellingPrice === 0,
    unitPrice: line.sellingPrice,
    seller: line.seller,
    index,
    idGiftList: line.priceTags?.find(({ name }) => name === 'DISCOUNT@GIFT')?.identifier ?? '',
  }));

/** "/Despensa/" and "/Despensa/Arroz/" for two categories, whose numbers `Object.values` sorts. */
function categoryPaths({ productCategories }: OrderFormLine): string[] {
  const names = Object.values(productCategories ?? {});
  return names.map((_, index) => `/${names.slice(0, index + 1).join('/')}/`);
}

function pictures({ imageUrl, imageUrls }: OrderFormLine): { url: string }[] {
  const url = imageUrl ?? imageUrls?.at3x;
  return url ? [{ url: pictureUrl(url) }] : [];
}

function unitsSold({ priceDefinition, quantity }: OrderFormLine): number | undefined {
  const priced = priceDefinition?.sellingPrices?.map((price) => price.quantity) ?? [];
  const units = priced.reduce((sum, each) => sum + each, 0);
  return units > 0 && units < quantity ? units : undefined;
}

const discountPercentage = ({ sellingPrice, listPrice }: OrderFormLine): number =>
  listPrice > 0 ? 100 - Math.ceil((100 * sellingPrice) / listPrice) : 0;
