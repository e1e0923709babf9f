import { SHOPIFY_CHECKOUT_ID_COOKIE } from '../constants';
import { cookies } from '../cookies';

/** The given id, or that of the customer's current checkout. */
export const getCheckoutId = async (id?: string) => id || cookies.get(SHOPIFY_CHECKOUT_ID_COOKIE);
