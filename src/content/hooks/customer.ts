import { expressChannel } from '@/state/store/activeSalesChannel';

import { graphql, rest } from './requests';
import { call, fields, given, readCustomer, tell, using } from './steps';
import { template } from './template';

/** Where an address lies; its answer's `address` is null when nobody knows it. */
export const useGetAddress = template({
  name: 'useGetAddress',
  ...graphql('getAddress'),
  requires: [],
  exec: [{ name: 'useGetAddress', params: ['{input}'] }],
});

/** Looks for an account. The answer is a list, whose first record names the e-mail address when there is one. */
export const useValidateExistAccount = template({
  name: 'useValidateExistAccount',
  ...rest('GET', 'dataentities/CL/search?_fields=email&_where=email={email}'),
  headerOptions: {
    Accept: 'application/vnd.vtex.masterdata.v10.profileSchema+json',
    'Content-Type': 'application/json',
    'X-VTEX-API-AppKey': '{X-VTEX-API-AppKey}',
    'X-VTEX-API-AppToken': '{X-VTEX-API-AppToken}',
  },
  requires: [],
  exec: [{ name: 'useValidateExistAccount' }],
});

/** The addresses that the customer has saved. */
export const useGetUserAddressApi = template({
  name: 'useGetUserAddressApi',
  ...graphql('getUserAddresses'),
  requires: ['profile.addresses'],
  parseResponse: { to: { addresses: 'profile.addresses' } },
  exec: [{ name: 'useGetUserAddressApi' }],
});

/** The addresses that the customer has saved, within their profile. */
export const useGetUserAddress = template({
  name: 'useGetUserAddress',
  ...graphql('getUserAddresses'),
  requires: ['profile.addresses'],
  exec: [{ name: 'useGetUserAddress' }],
});

/** Changes the `fields` of the saved address that has the `id`. */
export const useEditAddress = template({
  name: 'useEditAddress',
  ...graphql('updateAddress'),
  requires: ['updateAddress'],
  exec: [{ name: 'useEditAddress', params: ['{input}'] }],
});

export const useDeleteUserAddress = template({
  name: 'useDeleteUserAddress',
  ...graphql('deleteAddress'),
  requires: ['deleteAddress'],
  exec: [{ name: 'useDeleteUserAddress', params: ['{input}'] }],
});

/** The regions in which the express store delivers to a point. Those that it serves have `sellers`. */
export const useGetWhiteLabelsByGeo = template({
  name: 'useGetWhiteLabelsByGeo',
  ...rest(
    'GET',
    `checkout/pub/regions?country=Col&geoCoordinates={longitude};{latitude}&sc=${expressChannel}`,
  ),
  requires: [],
  exec: [{ name: 'useGetWhiteLabelsByGeo' }],
});

const profile = fields(
  'id',
  'firstName',
  'lastName',
  'email',
  'document',
  'homePhone',
  'birthDate',
  'typeDocument',
);

/** Brings the customer's profile into the machine. */
export const useCustomer = template({
  name: 'useCustomer',
  ...graphql('getCustomerQuery'),
  ignoreCookies: ['vtex_segment', 'vtex_session'],
  requires: ['profile.email'],
  parseResponse: {
    to: {
      id: 'profile.id',
      firstName: 'profile.firstName',
      lastName: 'profile.lastName',
      email: 'profile.email',
      document: 'profile.document',
      homePhone: 'profile.homePhone',
      birthDate: 'profile.birthDate',
      typeDocument: 'profile.customFields[0].value',
      addresses: 'profile.addresses',
    },
  },
  exec: [
    {
      name: 'useCustomer',
      params: [{ customFields: 'documentType' }],
      onSuccess: [
        ...using('useCustomer', call('UserData', 'NormalizeUser', profile)),
        ...using('UserData', tell('SET_USER_DATA', { user: { ...profile, onLoaderData: true } })),
      ],
      // Keeps what is known of the customer, and gives a name to one who has none: screens wait for it.
      onError: [
        readCustomer,
        ...using(
          'StateMachine',
          call('UserData', 'NormalizeUser', {
            id: given('context.user.id'),
            firstName: '{context.user.firstName}',
            lastName: given('context.user.lastName'),
            email: given('context.user.email'),
            document: given('context.user.document'),
            homePhone: '{context.user.homePhone}',
            birthDate: given('context.user.birthDate'),
          }),
        ),
        ...using('UserData', tell('SET_USER_DATA', { user: profile })),
      ],
    },
  ],
});
