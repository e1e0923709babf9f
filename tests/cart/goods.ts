import type { CartItem, CartProduct } from '@/state/cart/types';

/** What the customers of the test buy. */
export const goods: Record<string, CartProduct> = {
  rice: good('192785732', { maximum_units_to_sell: '12' }),
  // The store has the offer "Paga 2 lleva 3" for it.
  beans: good('308677575'),
  // The phone doesn't know how many of these a customer can buy.
  eggs: good('528848008'),
  // The express store doesn't sell these four.
  moka: soldBy('cocinas-del-valle', '444176982'),
  coffee: good('908653093'),
  fridge: good('507915203'),
  stove: good('774879357'),
};
const limits: Record<string, number> = { rice: 12, eggs: 4 };
const mainStoreOnly = ['moka', 'coffee', 'fridge', 'stove'];

/** The warranty of fridges and stoves, which share its SKU. */
export const warranty = good('330546010', { isWarranty: true });
/** A service that can be chosen for a stove. */
export const installation = '692830947';
export const appliances = ['fridge', 'stove'];
export const warrantyOf = (name: string) => `${name} warranty`;
/** The product that a warranty covers; for anything else the same name. */
export const productOf = (name: string) => name.replace(' warranty', '');

/**
 * All names that a line of the cart can have. "warranty" is one whose product is gone, because its removal has failed.
 */
export const names = [...Object.keys(goods), ...appliances.map(warrantyOf), 'warranty'];

export const skuOf = (name: string) => (goods[name] ?? warranty).id;

function good(id: string, facts: Partial<CartProduct> = {}): CartProduct {
  return { id, name: id, price: { value: 1000, itemId: id, sellerId: '1' }, ...facts };
}

/** A product of a partner's shop on the platform. */
function soldBy(sellerId: string, id: string): CartProduct {
  const { price, ...product } = good(id);
  return { ...product, price: { ...price!, sellerId } };
}

/** The gifts that come with some products. Customers also buy both as usual. */
export const gifts = { [goods.beans!.id]: goods.rice!.id, [goods.fridge!.id]: goods.beans!.id };

/** The stock of every product, unless a test changes it. */
export const plenty = 50;

/** How many units a cart can have of a product, by what the store has in stock. */
export function unitsToHave(name: string, stock: number, isExpress: boolean): number {
  if (isExpress && mainStoreOnly.includes(name)) return 0;
  return Math.min(stock, limits[name] ?? Infinity);
}

export interface Line {
  id: string;
  uniqueId: string;
  quantity: number;
  isGift?: boolean;
}

/** The name that a line of the phone's cart has in these tests. */
export function nameOf(line: CartItem, lines: CartItem[]): string {
  const { id, isWarranty, parentItemId, isGift } = line;
  // Gifts have no expected units, because nobody puts them into the cart.
  if (isGift) return 'gift';
  const name = Object.keys(goods).find((name) => goods[name]!.id === id);
  if (name) return name;
  const covered = isWarranty && lines.find(({ uniqueId }) => uniqueId === parentItemId);
  return covered ? warrantyOf(nameOf(covered, [])) : 'warranty';
}

export const lineOf = (name: string, lines: CartItem[]): CartItem | undefined =>
  lines.find((line) => nameOf(line, lines) === name);

export const unitsOf = (name: string, lines: CartItem[]): number =>
  sum(lines.filter((line) => nameOf(line, lines) === name));

export const sum = (lines: Line[]) => lines.reduce((units, { quantity }) => units + quantity, 0);
