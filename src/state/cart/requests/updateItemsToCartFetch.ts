import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { master, postGraphql } from '@/state/postGraphql';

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
    // Quantities can be set twice. An addition can't, and waits for as long as its request does.
    const answer = await atMost(patience, postGraphql(query, variables, master, signal), undefined);
    if (!answer) throw new Error('No answer came in time');
    return await answer.json();
  } catch (error) {
    console.error('🛑 Error en updateItems:', error);
    return { errors: error };
  }
}
