/*
 * Describes the two screens at the end of a purchase: the checkout and the confirmation of the
 * order. Both end with the message notifier, but just the checkout carries the support overlay,
 * and just the confirmation has a header, which depends on the store.
 */
import { notifyOnMessage, storeHeader, supportOverlay, titleBar } from './furniture';
import { restrictedCartMessages } from './restrictedMessages';
import type { ContentBlock } from './types';

/**
 * The messages about restricted products are the same object that the cart gets, so both screens
 * word a restriction alike.
 */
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
    'useOrderForm',
  ],
  children: [
    supportOverlay(),
    { componentName: 'checkout', props: { restrictedMessages: restrictedCartMessages } },
    notifyOnMessage,
  ],
};

/**
 * The two lists under 'if-vrumo' are alternatives: a plain bar with a title for one store, the
 * usual header without its address for the other.
 */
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
