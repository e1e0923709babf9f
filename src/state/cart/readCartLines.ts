import type { CompiledHooks } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';
import { readPart } from '@/framework/requests/Reply';

import { askAboutCart } from './askAboutCart';
import { joinSkus } from './lines/joinSkus';
import { lineOf } from './productLine';
import type { ProductsCart } from './requests/NormalizeCartProducts';
import { useCartStore } from './useCartStore';

type ReadLine = NonNullable<ProductsCart[0]['products']>[number];

/** Where the platform doesn't say so, a line is a gift if it costs nothing and isn't known as bought. */
function isGift(line: ReadLine): boolean {
  const { items, getLineById } = useCartStore.getState();
  const known = getLineById(line.uniqueId) ?? lineOf(line.id, items);
  return line.isGift ?? (line.isFree && known?.isGift !== false);
}

/** What the platform's cart holds at this moment, for who changes it without the cart store. */
export const readCartLines = async (hooks: CompiledHooks) =>
  readPart(
    await askAboutCart((orderFormId) =>
      askHookInTime<{ productsCart: ProductsCart }>(hooks, 'useCart', {
        inputCart: { orderFormId },
      }),
    ),
    ({ productsCart }) =>
      productsCart[0].products &&
      joinSkus(productsCart[0].products.map((line) => ({ ...line, isGift: isGift(line) }))),
  );
