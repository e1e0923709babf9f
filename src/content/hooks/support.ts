import { rest } from './requests';
import { template } from './template';

/** The platform's cart with that id, all of it. */
export const useGetDataToCart = template({
  name: 'useGetDataToCart',
  ...rest('GET', 'checkout/pub/orderForm/{orderFormId}'),
  requires: ['orderFormId'],
  exec: [{ name: 'useGetDataToCart' }],
});

/** Keeps for the support team which session and which cart an account has. */
export const useUserInformation = template({
  name: 'useUserInformation',
  ...rest('POST', 'dataentities/SI/documents'),
  requires: ['DocumentId'],
  exec: [{ name: 'useUserInformation', params: ['{input}'] }],
});
