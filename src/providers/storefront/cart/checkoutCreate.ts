/*
 * Sends the lines in a create mutation and, when the answer holds a checkout, stores its id and
 * web address in cookies before handing the answer back. User errors are returned unread, so a
 * caller has to pass the result through checkoutToCart to have a refusal thrown.
 */
import type { FetchCall } from '../../core/types';
import {
  SHOPIFY_CHECKOUT_ID_COOKIE,
  SHOPIFY_CHECKOUT_URL_COOKIE,
  SHOPIFY_COOKIE_EXPIRE,
} from '../constants';
import { cookies } from '../cookies';
import type { CheckoutAnswer } from './checkoutToCart';
import { checkoutCreateMutation } from './documents';

interface LineInput {
  variantId: string;
  quantity: number;
}

/** Opens a checkout with these lines and remembers it. */
export async function checkoutCreate(
  fetch: FetchCall['fetch'],
  lineItems: LineInput[],
): Promise<CheckoutAnswer | undefined> {
  const answer = await fetch({
    query: checkoutCreateMutation,
    variables: { input: { lineItems } },
  });
  const created: CheckoutAnswer | undefined = answer?.checkoutCreate;
  // A refused creation can come without a checkout; then neither cookie is touched.
  if (created?.checkout) {
    const { id, webUrl } = created.checkout;
    const options = { expires: SHOPIFY_COOKIE_EXPIRE };
    await cookies.set(SHOPIFY_CHECKOUT_ID_COOKIE, id, options);
    if (webUrl) await cookies.set(SHOPIFY_CHECKOUT_URL_COOKIE, webUrl, options);
  }
  return created;
}
