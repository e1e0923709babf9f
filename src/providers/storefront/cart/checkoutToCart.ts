import { CommerceError } from '../../core/errors';
import { throwUserErrors, type UserError } from '../throwUserErrors';
import { normalizeCart, type Checkout } from './normalizeCart';

export interface CheckoutAnswer {
  checkoutUserErrors?: UserError[];
  checkout?: Checkout | null;
}

/** The cart after a change; throws when the service has refused that, or gives none. */
export function checkoutToCart(answer?: CheckoutAnswer | null) {
  throwUserErrors(answer?.checkoutUserErrors);
  if (!answer?.checkout) {
    throw new CommerceError({ message: 'Missing checkout object from response' });
  }
  return normalizeCart(answer.checkout);
}
