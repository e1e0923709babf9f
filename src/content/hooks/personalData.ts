import { rest, userService } from './requests';
import { template } from './template';

/**
 * What the loyalty programme holds of the customer who has signed in. It answers "failed token" until they have
 * proved that their document is theirs.
 */
export const useGetPersonalData = template({
  name: 'useGetPersonalData',
  ...userService('POST', 'personal-data'),
  reads: true,
  requires: [],
  exec: [{ name: 'useGetPersonalData', params: ['{input}'] }],
});

export const useSetPersonalData = template({
  name: 'useSetPersonalData',
  ...userService('PUT', 'personal-data'),
  requires: ['status'],
  exec: [{ name: 'useSetPersonalData', params: ['{input}'] }],
});

export const useGetBillingAddress = template({
  name: 'useGetBillingAddress',
  ...userService('POST', 'billing-address'),
  reads: true,
  requires: [],
  exec: [{ name: 'useGetBillingAddress', params: ['{input}'] }],
});

export const useSetBillingAddress = template({
  name: 'useSetBillingAddress',
  ...userService('PUT', 'billing-address'),
  requires: ['status'],
  exec: [{ name: 'useSetBillingAddress', params: ['{input}'] }],
});

/** Tells a cart who buys it. A customer's profile has their document and their names from there too. */
export const useSetClientProfileData = template({
  name: 'useSetClientProfileData',
  ...rest('POST', 'checkout/pub/orderForm/{orderFormId}/attachments/clientProfileData'),
  requires: ['orderFormId'],
  exec: [{ name: 'useSetClientProfileData', params: ['{clientProfileData}'] }],
});

/** Whether the programme knows a document: then the `status` is "success". */
export const useGetHaveData = template({
  name: 'useGetHaveData',
  ...userService('POST', 'identity/document'),
  requires: ['status'],
  exec: [{ name: 'useGetHaveData', params: ['{input}'] }],
});

/** Sends a code to whom the document belongs that `useGetHaveData` has asked for. */
export const useSendOtpVerify = template({
  name: 'useSendOtpVerify',
  ...userService('POST', 'identity/code'),
  requires: [],
  exec: [{ name: 'useSendOtpVerify' }],
});

export const useVerifyOtp = template({
  name: 'useVerifyOtp',
  ...userService('POST', 'identity/code/validate'),
  requires: ['status'],
  exec: [{ name: 'useVerifyOtp', params: ['{input}'] }],
});
