import { master, postGraphql } from '@/framework/requests/postGraphql';

import type { CartAnswer, CartProduct } from '../types';
import { cartSelection } from './cartSelection';
import { normalizeProducts } from './normalizeProducts';

const query = `mutation updateItems($orderFormId: ID, $orderItems: [ItemInput]) {
  updateItems(orderFormId: $orderFormId, orderItems: $orderItems)
    @context(provider: "vtex.checkout-graphql@0.x") {
    id
    ${cartSelection}
  }
}`;

/** Sets the quantities of lines that a cart has; 0 removes one. A failure stands under `errors`. */
export async function updateItemsToCartFetch(
  lines: CartProduct[],
  orderFormId: string,
  signal?: AbortSignal,
): Promise<{ data?: { updateItems?: CartAnswer }; errors?: unknown }> {
  try {
    const variables = { orderFormId, orderItems: normalizeProducts(lines) };
    const answer = await postGraphql(query, variables, master, signal);
    return await answer.json();
  } catch (error) {
    console.error('🛑 Error en updateItems:', error);
    return { errors: error };
  }
}
