import { formatNumber } from '@/framework/utilities/formatNumber';
import { formatPesos } from '@/framework/utilities/formatPesos';

import type {
  CardTable,
  CatalogProduct,
  CatalogSeller,
  CatalogSku,
  ProductPrice,
  Teaser,
} from './types';

/** The one set of rules for what a product costs, whatever shows it. */

/** An amount in cents, as the cart tells it, with what it has below a peso. */
export const formatCents = (cents: number): string => `$\u00a0${formatNumber(cents / 100, 2)}`;

/** A price without its cents, "$ 12". On a product's own page the function of this name in `state/product` keeps them. */
export const formatPrice = (amount: number | string): string =>
  formatPesos(Math.trunc(Math.round(Number(amount) * 100) / 100));

// Which SKU and seller

export interface Choice {
  sku: CatalogSku;
  seller: CatalogSeller;
}

const stockOf = ({ commertialOffer }: CatalogSeller) => commertialOffer.AvailableQuantity ?? 0;

export function firstInStock({ items = [] }: Pick<CatalogProduct, 'items'>): Choice | undefined {
  for (const sku of items) {
    const seller = sku.sellers?.find((seller) => stockOf(seller) > 0);
    if (seller) return choose(sku, seller);
  }
  return undefined;
}

/** The first offer, with stock or without. */
export function firstOffered({ items = [] }: { items?: CatalogSku[] }): Choice | undefined {
  const sku = items.find(({ sellers }) => sellers?.length);
  return sku && choose(sku, sku.sellers![0]!);
}

/** The catalogue's prices are for a whole unit of measure, such as a kilo, of which one may buy a half at a time. */
function choose(sku: CatalogSku, seller: CatalogSeller): Choice {
  const { unitMultiplier } = sku;
  if (!unitMultiplier || unitMultiplier === 1) return { sku, seller };
  const { commertialOffer: offer } = seller;
  const ofUnit = (pesos: number) => Math.round(pesos * unitMultiplier * 100) / 100;
  const [Price, ListPrice] = [ofUnit(offer.Price), ofUnit(offer.ListPrice)];
  return { sku, seller: { ...seller, commertialOffer: { ...offer, Price, ListPrice } } };
}

// What a credit card takes off. The platform tells it in teasers that are named after price tables.

interface Table {
  id: CardTable;
  name: string;
  /** Another name of the table, whose teasers count for the amount, and not for its kind. */
  alsoNamed?: string;
}

/** The price tables, in the order that decides every tie. The last one's teasers count for the one before too. */
const tables: Table[] = [
  { id: 'tcnPrice', name: 'tablapreciostcn', alsoNamed: 'tablapreciotcn' },
  { id: 'codensaPrice', name: 'tablaprecioscodensa' },
  { id: 'codensaElectroPrice', name: 'tablaprecioscodensa electro' },
];

const percentage = 'PercentualDiscount';
const amountOff = 'PromotionalPriceTableItemsDiscount';

/** The teaser whose first value is the highest; the first of equal ones. */
export function findHighValue(teasers: Teaser[]): Teaser | undefined {
  let highest: Teaser | undefined;
  let highestValue = -Infinity;
  for (const teaser of teasers) {
    const value = Number.parseInt(String(teaser.effects?.parameters?.[0]?.value), 10);
    if (value > highestValue) [highest, highestValue] = [teaser, value];
  }
  return highest;
}

const highestOf = (teasers: Teaser[], ...names: string[]) =>
  findHighValue(teasers.filter((teaser) => names.some((name) => teaser.name?.includes(name))));

const effectOf = (teaser: Teaser | undefined, name: string): number =>
  Number(teaser?.effects?.parameters?.find((parameter) => parameter.name === name)?.value) || 0;

/** What a price table takes off. Discounts in per cent are counted from `base`. */
export function calculateDiscount(
  teasers: Teaser[],
  table: string,
  base: number,
  secondTable = table,
): number {
  const teaser = highestOf(teasers, table, secondTable);
  const share = effectOf(teaser, percentage);
  const amount = share > 0 ? base * (share / 100) : 0;
  return amount || effectOf(teaser, amountOff);
}

/** Whether a price table takes off a share or an amount. */
export function typeDiscount(
  teasers: Teaser[],
  table: string,
): 'porcentualDescount' | 'priceDiscount' | '' {
  const teaser = highestOf(teasers, table);
  if (effectOf(teaser, percentage) > 0) return 'porcentualDescount';
  return effectOf(teaser, amountOff) ? 'priceDiscount' : '';
}

function findHighestDiscount(teasers: Teaser[], base: number) {
  const amounts = tables.map(({ name, alsoNamed }) =>
    calculateDiscount(teasers, name, base, alsoNamed),
  );
  const amount = Math.max(...amounts);
  return { amount, id: tables[amounts.indexOf(amount)]!.id };
}

// The whole price

interface CardPrice {
  id: CardTable;
  value: number;
  /** What the card saves, in per cent of the list price. */
  saving: number;
}

const savingOf = (price: number, listPrice: number) => 100 - Math.ceil((100 * price) / listPrice);

function cardPriceOf({ commertialOffer }: CatalogSeller): CardPrice {
  const { Price, ListPrice, teasers = [] } = commertialOffer;
  // One card can take a share off the list price, and another one an amount off the price.
  const cards = tables.map(({ id, name, alsoNamed }) => {
    const amount = calculateDiscount(teasers, name, ListPrice, alsoNamed);
    const isAmountOff = typeDiscount(teasers, name) === 'priceDiscount';
    return { id, amount, isAmountOff, value: (isAmountOff ? Price : ListPrice) - amount };
  });
  const { id, amount, isAmountOff, value } = cards.reduce((best, card) =>
    card.value < best.value ? card : best,
  );
  if (amount > 0) {
    const saving = isAmountOff
      ? savingOf(Price - amount, ListPrice)
      : Math.floor((amount / ListPrice) * 100);
    return { id, value, saving };
  }
  return { id, value, saving: savingOf(Price, ListPrice) };
}

/** Related products count every discount from the selling price. */
function relatedCardPriceOf({ commertialOffer }: CatalogSeller): CardPrice {
  const { Price, ListPrice, teasers } = commertialOffer;
  const { id, amount } = findHighestDiscount(teasers ?? [], Price);
  return { id, value: Price - amount, saving: savingOf(Price - amount, ListPrice) };
}

function priceOf(
  { sku, seller }: Choice,
  { id, value, saving }: CardPrice = cardPriceOf(seller),
): ProductPrice<number> {
  const { Price, ListPrice, AvailableQuantity } = seller.commertialOffer;
  const listSaving = ((ListPrice - Price) / ListPrice) * 100;
  return {
    itemId: sku.itemId,
    value: Price,
    listPrice: ListPrice,
    sellerName: seller.sellerName,
    AvailableQuantity,
    sellerId: seller.sellerId,
    discountPercentage: Math.round(listSaving > saving ? listSaving : saving),
    tcDiscount: { id, value },
  };
}

/** The price in lists: of what is in stock, or else of the first SKU's first seller. */
export function getFirstAvailablePriceAndListPrice(
  product: Pick<CatalogProduct, 'items'>,
): ProductPrice<number> | undefined {
  const choice = shownChoice(product);
  return choice && priceOf(choice);
}

export const shownChoice = (product: Pick<CatalogProduct, 'items'>): Choice | undefined =>
  firstInStock(product) ?? firstOffered({ items: product.items?.slice(0, 1) });

/** The price on product pages: of the first SKU that anybody sells, or of the one that the customer chose. */
export function getDetailPrice(product: {
  items?: CatalogSku[];
}): ProductPrice<string> | undefined {
  const choice = firstOffered(product);
  if (!choice) return undefined;
  const price = priceOf(choice);
  const { id, value } = price.tcDiscount;
  return { ...price, tcDiscount: { id, value: String(Math.trunc(value)) } };
}

export function getSuggestionPrice(product: CatalogProduct): ProductPrice<number> | undefined {
  const choice = firstInStock(product);
  return choice && priceOf(choice);
}

export function getRelatedPrice(product: CatalogProduct): ProductPrice<number> | undefined {
  const choice = firstInStock(product);
  return choice && priceOf(choice, relatedCardPriceOf(choice.seller));
}
