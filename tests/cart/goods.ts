import type { CartProduct } from '@/state/cart/types';

/** What the customers of the test buy. */
export const goods: Record<string, CartProduct> = {
  rice: good('192785732', { maximum_units_to_sell: '12' }),
  // "Paga 2 lleva 3".
  beans: good('308677575'),
  // The phone doesn't know their limit.
  eggs: good('528848008'),
  // The express store doesn't have it.
  coffee: good('908653093'),
};
const limits: Record<string, number> = { rice: 12, eggs: 4 };

function good(id: string, facts: Partial<CartProduct> = {}): CartProduct {
  return { id, name: id, price: { value: 1000, itemId: id, sellerId: '1' }, ...facts };
}

/** How many units a cart can have of what the store has in stock. */
export function unitsToHave(name: string, stock: number, isExpress: boolean): number {
  if (isExpress && name === 'coffee') return 0;
  return Math.min(stock, limits[name] ?? Infinity);
}

export interface Line {
  id: string;
  uniqueId: string;
  quantity: number;
}

export const unitsOf = (name: string, lines: Line[]): number =>
  lines.reduce((sum, { id, quantity }) => (id === goods[name]!.id ? sum + quantity : sum), 0);
