import type { OrderForm } from '../types';

type Answer = Partial<OrderForm>;

let latest: { orderFormId: string; answer: Promise<Answer> } | undefined;

/** Keeps what the platform says of a whole cart, from the moment when it is asked. */
export function noteOrderForm(orderFormId: string, answer: Promise<Answer>): Promise<Answer> {
  latest = { orderFormId, answer };
  return answer;
}

/**
 * What the platform has last said of a cart. Its products are read at every start, and whoever wants to know where
 * it goes needn't ask again. The products can have changed since.
 */
export const knownOrderForm = (orderFormId: string): Promise<Answer> | undefined =>
  latest?.orderFormId === orderFormId ? latest.answer : undefined;
