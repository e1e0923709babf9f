import { httpRequest } from '@/device/http';
import { commerceConfig } from '@/framework/config/commerceConfig';

import type { CartAnswer, ItemInput } from '../types';
import { cartSelection } from './cartSelection';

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
  const { domain } = commerceConfig.variables;
  try {
    const answer = await httpRequest(`${domain}/_v/private/graphql/v1?workspace=master&sc=${sc}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', Accept: 'application/json' },
      body: JSON.stringify({ query, variables: { orderFormId, items } }),
      signal,
    });
    return await answer.json();
  } catch (error) {
    console.error('🛑 Error en addToCart:', error);
    return { errors: error };
  }
}
