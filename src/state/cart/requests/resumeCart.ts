import { commerceConfig } from '@/framework/config/commerceConfig';
import { writeCookie } from '@/framework/storage/sessionCookies';

import { cartCookie } from '../../session/cartCookie';

/** Has later requests and web pages use an earlier cart of the customer. Whether the platform still has it, a read tells. */
export async function resumeCart(orderFormId: string): Promise<string> {
  await writeCookie(commerceConfig.variables.domain, cartCookie(orderFormId));
  return orderFormId;
}
