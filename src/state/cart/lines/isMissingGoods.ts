import type { CartStoreState } from '../CartStoreState';

/** Whether the cart has lines that the platform can't deliver, as its last full read found. */
export const isMissingGoods = ({
  items,
  unavailableChangedItems: missing,
}: Pick<CartStoreState, 'items' | 'unavailableChangedItems'>): boolean =>
  missing.some((line) => items.some(({ uniqueId }) => uniqueId === line.uniqueId));
