/*
 * Describes the cart screen as data: one list component that receives the texts for an empty cart,
 * the messages about restricted products and the settings of the last offer before payment. The
 * hooks are listed by the part of the screen that they serve.
 */
import type { CartListProps } from '@/store/components/Custom/Cart/CartList';

import { notifyOnMessage } from './furniture';
import { restrictedCartMessages } from './restrictedMessages';
import type { ContentBlock } from './types';

/**
 * With satisfies, a key that CartListProps doesn't know fails to compile here, while the object
 * keeps its own narrower type.
 */
const props = {
  style: 'product-list-cart',
  emptyState: {
    title: 'Tu carrito está vacío',
    subtitle: 'Agrega productos a tu carrito',
    textButton: 'Ir a la tienda',
    pathButton: '/home',
  },
  restrictedMessages: restrictedCartMessages,
  modalLastCravingProps: {
    status: true,
    showCheckoutLastCravingShowCase: true,
    showTitleText: true,
    titleText: '¿Un último antojo?',
    showSubTitleText: true,
    subTitleText: 'Van bien con lo que llevas',
    buttonText: 'Continuar al pago',
    analyticsTagbuttonText: 'last craving continue',
  },
  stylesProductList: 'home-product-list-slider',
} satisfies CartListProps;

export const cart: ContentBlock = {
  importContext: [
    // The cart
    'useObservationOrder',
    'useSelectableGifts',
    'useAddOffering',
    'useRemoveOffering',
    // The way to the checkout
    'useOrderForm',
    'useSetOrderFormValidationAge',
    'useCreateNewValidationAge',
    'useValidateExistAccount',
    'useCreateSession',
    // The last offer
    'useGetUserID',
    'useProductPersonalizeById',
  ],
  children: [{ componentName: 'cart-list', props }, notifyOnMessage],
};
