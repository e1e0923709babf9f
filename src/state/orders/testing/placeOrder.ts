import { addToCartFetch } from '../../cart/requests/addToCartFetch';
import { createCartFetch } from '../../cart/requests/createCartFetch';
import type { OrderDocument } from '../OrderDocument';

type Control = (method: string, path: string, body: object) => Promise<unknown>;

interface Purchase {
  salesChannel?: number;
  /** The SKU of a gift that is added to the order. */
  gift?: string;
}

/** Places an order with so many units of these SKUs in the test's store. */
export async function placeOrder(
  control: Control,
  email: string,
  units: Record<string, number>,
  { salesChannel = 1, gift }: Purchase = {},
) {
  const { orderFormId } = await createCartFetch(salesChannel);
  const items = Object.entries(units).map(([id, quantity]) => ({
    id,
    quantity,
    seller: '1',
    uniqueId: id,
  }));
  await addToCartFetch(items, salesChannel, orderFormId!);
  return (await control('POST', 'orders', { orderFormId, email, gift })) as OrderDocument;
}
