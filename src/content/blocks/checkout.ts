import { notifyOnMessage, storeHeader, supportOverlay, titleBar } from './furniture';
import type { ContentBlock } from './types';

export const checkout: ContentBlock = {
  importContext: [
    'useAddToCart',
    'useCart',
    'useUpdateItemToCart',
    'useUpdateProfileCheckout',
    'useUpdateProfileCheckoutUnauthorized',
    'useUpdateOrderFormShipping',
    'useGetDataToCart',
    'useSelectedAddress',
    'useCreateSession',
    'useUserInformation',
  ],
  children: [supportOverlay(), { componentName: 'checkout' }, notifyOnMessage],
};

export const orderPlaced: ContentBlock = {
  importContext: [
    'useOrderPlaced',
    'useOrderSearch',
    'useUpdateItemToCart',
    'useObservationOrder',
    'useCart',
    'useGetUserAddress',
    'useGetUserAddressApi',
    'useCustomDataOrderForm',
    'useGenerateCart',
    'useSelectedAddress',
    'useCreateSession',
    'useProductsByIdentifier',
    'useSendAuctionEventsClicks',
    'useSendAuctionEventsImpressions',
    'useSendAuctionEventsPurchases',
    'useGetNorvantaEmployee',
    'useIsPuntosCirel',
    'useCheckUserQP',
    'useEditUserProfileSignup',
    'useValidateCredentialVtex',
    'useRefreshTokenAuthTwo',
    'useExChangenTokenVtexAuthCero',
    'useCustomer',
    'useLogout',
  ],
  children: [
    {
      componentName: 'if-vrumo',
      props: {},
      children: [titleBar('Confirmación del pedido')],
      childrenNotVrumo: [storeHeader({ address: false })],
    },
    { componentName: 'order-placed', props: { style: 'default-order-placed' } },
    notifyOnMessage,
  ],
};
