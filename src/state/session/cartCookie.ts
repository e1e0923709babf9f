import { accountCookie } from '@/framework/storage/accountCookies';

/** Leads later requests and web pages to a cart. */
export const cartCookie = (orderFormId: string) =>
  accountCookie('checkout.vtex.com', `__ofid=${orderFormId}`, '2099-05-30T12:30:00.00-05:00');
