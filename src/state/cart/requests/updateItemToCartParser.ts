import type { CartProduct, ItemInput } from '../types';

/** The input with which `useUpdateItemToCart` takes these lines out. Of several lines of a SKU it has the first. */
export const updateItemToCartParser = (
  lines: Pick<CartProduct, 'id' | 'uniqueId'>[],
): ItemInput[] => {
  const firstOfEach = new Map([...lines].reverse().map((line) => [line.id, line]));
  return lines
    .filter((line) => firstOfEach.get(line.id) === line)
    .map(({ id, uniqueId = '' }) => ({ id, quantity: 0, uniqueId, seller: 1 }));
};
