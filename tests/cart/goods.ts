import type { CartItem, CartProduct } from '@/state/cart/types';

/** What the customers of the test buy. */
export const goods: Record<string, CartProduct> = {
  rice: good('192785732', { maximum_units_to_sell: '12' }),
  // "Paga 2 lleva 3".
  beans: good('308677575'),
  // The phone doesn't know their limit.
  eggs: good('528848008'),
  // The express store doesn't have these four.
  moka: soldBy('cocinas-del-valle', '444176982'),
  coffee: good('908653093'),
  fridge: good('507915203'),
  stove: good('774879357'),
};
const limits: Record<string, number> = { rice: 12, eggs: 4 };
const mainStoreOnly = ['moka', 'coffee', 'fridge', 'stove'];

/** Fridges and stoves have the same one. */
export const warranty = good('330546010', { isWarranty: true });
/** What a stove can be had with. */
export const installation = '692830947';
export const appliances = ['fridge', 'stove'];
export const warrantyOf = (name: string) => `${name} warranty`;
/** Of a warranty, and of anything else itself. */
export const productOf = (name: string) => name.replace(' warranty', '');

/** All that a cart can hold. A warranty may have lost its product when a removal failed. */
export const names = [...Object.keys(goods), ...appliances.map(warrantyOf), 'warranty'];

export const skuOf = (name: string) => (goods[name] ?? warranty).id;

function good(id: string, facts: Partial<CartProduct> = {}): CartProduct {
  return { id, name: id, price: { value: 1000, itemId: id, sellerId: '1' }, ...facts };
}

/** Another shop sells it on the platform too. */
function soldBy(sellerId: string, id: string): CartProduct {
  const { price, ...product } = good(id);
  return { ...product, price: { ...price!, sellerId } };
}

/** What the store gives away with these. Customers buy all of it, too. */
export const gifts = { [goods.beans!.id]: goods.rice!.id, [goods.fridge!.id]: goods.coffee!.id };

/** What the store has of everything, unless it runs short. */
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

/** What a line of the phone is called here. */
export function nameOf(line: CartItem, lines: CartItem[]): string {
  const { id, isWarranty, parentItemId, isGift } = line;
  // Nobody wishes for one.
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
