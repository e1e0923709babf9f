/*
 * Turns a stored cart into the platform's answer. Each line is joined with its item from the shelf
 * of the cart's sales channel, priced by `presentLine` and judged by `availabilityOf`. The totals
 * are then summed from those presented lines and their services, so they agree with what the
 * answer lists. The buyer's details come from `presentDetails`, after `maskFor` has had the cart.
 */
import { linesLike, unitsOf } from '../cart/linesLike';
import { totalOf } from '../cart/totalOf';
import { soldBy } from '../cart/soldBy';
import type { Address, Cart, Line } from '../cart/types';
import { unitsToBuy } from '../cart/unitsToBuy';
import { centsOfMeasure } from '../catalog/centsOfMeasure';
import type { Service, ShelfItem } from '../catalog/types';
import { isSentTo } from '../customers/isSentTo';
import { signedIn } from '../customers/signedIn';
import type { Call } from '../http/types';
import { maskFor } from './maskFor';
import { uploadAddress } from './pictureAddress';
import { presentDetails } from './presentDetails';

/** A cart as the platform answers it, in GraphQL and REST alike. Money is in cents. */
export function presentCart(cart: Cart, call: Call) {
  const { id, salesChannel, lines, addresses } = cart;
  const { shelf } = call.store.assortments[salesChannel];
  const items = lines.map((line) => {
    // Each line's SKU has to be sold by its seller on this shelf. The `!` takes that for granted,
    // and everything below reads the item.
    const item = soldBy(line.seller, line.sku, shelf)!;
    // Stock is weighed against the units of all the lines that `linesLike` gathers, because they
    // draw on the same item. A gift is weighed by itself.
    const units = unitsOf(line.isGift ? [line] : linesLike(line, lines));
    const availability = availabilityOf(units, item, addresses[0]);
    return { ...presentLine(line, item, call.url.origin), availability };
  });
  const services = items.flatMap((item) => item.bundleItems);
  // What the cart would cost without discounts. The price of goods is for one measure, so it is
  // multiplied back: 2000 cents at a multiplier of 0.5 and 3 units make 3000.
  const full =
    sum(items.map(({ price, unitMultiplier, quantity }) => price * unitMultiplier * quantity)) +
    sum(services.map(({ price, quantity }) => price * quantity));
  // What is really paid, from the totals of the lines. Services count the same here and in `full`,
  // so they never show up as a discount. With 10000 in full and a value of 9000, the discounts
  // come to -1000.
  const value = sum([...items, ...services].map(({ priceDefinition }) => priceDefinition.total));
  const customer = signedIn(call);

  // Totalizers of 0 are left out: a cart without discounts has no `Discounts`, and an empty one
  // has neither entry. Readers have to allow for that.
  return {
    id,
    orderFormId: id,
    salesChannel,
    canEditData: true,
    loggedIn: !!customer,
    userProfileId: customer?.id ?? null,
    value,
    totalizers: [
      { id: 'Items', name: 'Total de los items', value: full },
      { id: 'Discounts', name: 'Total de los descuentos', value: value - full },
    ].filter((totalizer) => totalizer.value !== 0),
    items,
    messages: { generalMessages: [], couponMessages: [] },
    ...presentDetails(maskFor(call, cart)),
  };
}

/**
 * Stock is judged before delivery, so a line that fails on both counts is `withoutStock`. A cart
 * without an address still gets an answer, from an empty postal code.
 */
function availabilityOf(units: number, item: ShelfItem, address?: Address) {
  if (units > unitsToBuy(item)) return 'withoutStock';
  return isSentTo(address?.postalCode ?? '', item.product) ? 'available' : 'cannotBeDelivered';
}

/**
 * Prices one line. The total comes first and the price of a unit is derived from it, so the
 * quantity must be above 0. A total of 1000 for 3 units gives 333 each, while `total` stays 1000.
 * `offerings` lists all services of the product, `bundleItems` only those chosen for this line.
 */
function presentLine(line: Line, item: ShelfItem, origin: string) {
  const { uniqueId, seller, quantity, services, isGift = false } = line;
  const { product, sku } = item;
  const total = totalOf(line, sku.offer);
  // In whole cents, so that all units together can come to a little more or less than the line.
  const sellingPrice = Math.round(total / quantity);
  // The SKU needs at least one picture, and the first one stands for the line.
  const picture = uploadAddress(sku.pictures[0]!, origin, '-55-55');
  const pictureWithoutScheme = picture.replace(/^\w+:/, '');

  return {
    id: sku.id,
    productId: product.id,
    uniqueId,
    quantity,
    seller,
    sellerChain: [seller],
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
    price: centsOfMeasure(sku, sku.offer.price),
    listPrice: centsOfMeasure(sku, sku.offer.listPrice),
    sellingPrice,
    priceDefinition: {
      calculatedSellingPrice: sellingPrice,
      total,
      sellingPrices: [{ value: sellingPrice, quantity }],
    },
    priceTags: [],
    isGift,
    attachments: [],
    offerings: product.services.map((service) => presentService(service)),
    bundleItems: product.services
      .filter(({ id }) => services.includes(id))
      .map((service) => ({
        ...presentService(service),
        quantity,
        priceDefinition: { total: service.price * 100 * quantity },
        attachments: [],
      })),
  };
}

/**
 * Services are priced in whole pesos, unlike the rest of the answer, hence the factor of 100: 5000
 * becomes 500000 cents.
 */
const presentService = ({ id, name, price }: Service) => ({
  id,
  name,
  price: price * 100,
  type: name,
  attachmentOfferings: [],
});

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
