import { rest } from './requests';
import { template } from './template';

const offerings = 'checkout/pub/orderForm/{orderFormId}/items/{positionProduct}/offerings';

export const useAddOffering = template({
  name: 'useAddOffering',
  ...rest('POST', offerings),
  exec: [{ name: 'useAddOffering', params: [{ id: 'offeringId' }] }],
});

export const useRemoveOffering = template({
  name: 'useRemoveOffering',
  ...rest('POST', `${offerings}/{offeringId}/remove`),
  exec: [{ name: 'useRemoveOffering', params: [{ id: 'offeringId' }] }],
});
