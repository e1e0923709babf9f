import { totalOf } from '../cart/totalOf';
import type { Cart, Line } from '../cart/types';
import { unitsToBuy } from '../cart/unitsToBuy';
import { sellerId } from '../catalog/sellerId';
import type { Shelf, ShelfItem } from '../catalog/types';
import { pictureAddress } from './pictureAddress';

/** A cart as the platform answers it, in GraphQL and REST alike. Money is in cents. */
export function presentCart({ id, salesChannel, lines }: Cart, shelf: Shelf, origin: string) {
  const items = lines.map((line) => presentLine(line, shelf.get(line.sku)!, origin));
  const sum = (amountOf: (item: (typeof items)[number]) => number) =>
    items.reduce((total, item) => total + amountOf(item), 0);
  const full = sum((item) => item.price * item.quantity);
  const value = sum((item) => item.priceDefinition.total);

  return {
    id,
    orderFormId: id,
    salesChannel,
    value,
    totalizers: [
      { id: 'Items', name: 'Total de los items', value: full },
      { id: 'Discounts', name: 'Total de los descuentos', value: value - full },
    ].filter((totalizer) => totalizer.value !== 0),
    items,
    shippingData: null,
    clientProfileData: null,
  };
}

function presentLine({ uniqueId, quantity }: Line, item: ShelfItem, origin: string) {
  const { product, sku } = item;
  const total = totalOf(sku.offer, quantity);
  // Its share of the line, so that quantity times price is what the line costs. It can have decimals.
  const sellingPrice = total / quantity;
  const picture = pictureAddress(sku.pictures[0]!, origin);
  const pictureWithoutScheme = picture.replace(/^\w+:/, '');

  return {
    id: sku.id,
    uniqueId,
    quantity,
    seller: sellerId,
    availability: quantity > unitsToBuy(item) ? 'withoutStock' : 'available',
    name: product.name,
    skuName: sku.name,
    skuSpecifications: sku.variations.map(({ name, values }) => ({
      fieldName: name,
      fieldValues: values,
    })),
    additionalInfo: { brandName: product.brand.name },
    productCategories: Object.fromEntries(product.categories.map(({ id, name }) => [id, name])),
    detailUrl: `/${product.slug}/p`,
    imageUrl: picture,
    imageUrls: {
      at1x: pictureWithoutScheme,
      at2x: pictureWithoutScheme,
      at3x: pictureWithoutScheme,
    },
    measurementUnit: sku.measurementUnit,
    unitMultiplier: sku.unitMultiplier,
    price: sku.offer.price * 100,
    listPrice: sku.offer.listPrice * 100,
    sellingPrice,
    priceDefinition: {
      calculatedSellingPrice: sellingPrice,
      total,
      sellingPrices: [{ value: sellingPrice, quantity }],
    },
    priceTags: [],
    isGift: false,
    attachments: [],
    offerings: [],
  };
}
