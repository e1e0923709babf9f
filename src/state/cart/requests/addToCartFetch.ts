/*
 * Sends the `addToCart` mutation and gives back the parsed answer. A request that throws is logged
 * and resolves with `errors`, so callers must look there instead of catching.
 */
import { master, postGraphql } from '@/framework/requests/postGraphql';

import type { CartAnswer, ItemInput } from '../types';
import { cartSelection } from './cartSelection';

/**
 * No variable is marked as required, so a request may leave some out. The sales channel travels in
 * the address, as `sc`.
 */
const query = `mutation addToCart(
  $orderFormId: ID
  $items: [ItemInput]
  $marketingData: MarketingDataInput
  $salesChannel: String
  $allowedOutdatedData: [String!]
) {
  addToCart(
    orderFormId: $orderFormId
    items: $items
    marketingData: $marketingData
    salesChannel: $salesChannel
    allowedOutdatedData: $allowedOutdatedData
  ) @context(provider: "vtex.checkout-graphql") {
    id
    totalizers { id name value }
    ${cartSelection}
  }
}`;

/** Puts new lines into a cart. A failure stands under `errors`. */
export async function addToCartFetch(
  items: ItemInput[],
  sc: number,
  orderFormId: string,
  signal?: AbortSignal,
): Promise<{ data?: { addToCart?: CartAnswer }; errors?: unknown }> {
  try {
    const variables = { orderFormId, items };
    const answer = await postGraphql(query, variables, `${master}&sc=${sc}`, signal);
    // The `await` keeps a body that can't be parsed within this `try`; without it the rejection
    // would go to the caller.
    return await answer.json();
  } catch (error) {
    console.error('🛑 Error en addToCart:', error);
    return { errors: error };
  }
}
