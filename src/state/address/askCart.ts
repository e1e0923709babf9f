import { ask } from '@/framework/requests/ask';
import type { AnswerOf, Reply } from '@/framework/requests/Reply';

import { askAboutCart } from '../cart/askAboutCart';

/** Sends a request that names the customer's cart; a second time when the first got no answer. */
export const askCart = <Raw>(
  request: (orderFormId: string, signal: AbortSignal) => Promise<Raw>,
): Promise<Reply<AnswerOf<Raw>>> =>
  askAboutCart((orderFormId) => ask((signal) => request(orderFormId, signal), { twice: true }));
