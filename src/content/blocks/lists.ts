/*
 * Describes the screen with a customer's lists and the screen with one of them. Both put the order
 * notices first and the message node last, and both name `useGetDocuments` as the source of their
 * content, a hook that has to stay in `importContext` too.
 */
import { picture } from '../pictures';
import { notifyOnMessage, orderNotices, titleBar } from './furniture';
import type { ContentBlock } from './types';

export const lists: ContentBlock = {
  importContext: [
    'useGetDocuments',
    'useCreateDocument',
    'useUpdateDocument',
    'useProductsByIdentifier',
    'useAddToCart',
    'getCurrentOrderStatus',
    'useOrderSearch',
    'useGetOrders',
    'useUpdateItemToCart',
    'useCart',
    'useCartSimulation',
    'useOrderStatuses',
    'useGetDataToCart',
  ],
  children: [
    ...orderNotices,
    titleBar('Mis listas de favoritos', {
      style: 'header-custom-my-lists',
      subTitle: 'Revisa, edita o crea tus listas',
      iconCart: true,
      backgroundColorHeader: '#FFF',
      justifyContentHeader: 'flex-start',
      imageBackground: picture('fondo-listas'),
    }),
    { componentName: 'custom-list', props: { context: 'useGetDocuments', style: 'custom-list' } },
    notifyOnMessage,
  ],
};

/**
 * Imports what `lists` does and six hooks more, among them those that open a cart, set its address
 * and mark it as coming from the app. It has no title bar node, and its hook goes in
 * `contextDetail`, not `context`.
 */
export const listDetail: ContentBlock = {
  importContext: [
    'useGetDocuments',
    'useProductsByIdentifier',
    'useCreateDocument',
    'useUpdateDocument',
    'useAddToCart',
    'getCurrentOrderStatus',
    'useOrderSearch',
    'useOrderStatuses',
    'useProductsByIdentifierSC',
    'useGenerateCart',
    'useSelectedAddress',
    'useCustomDataOrderForm',
    'useCreateSession',
    'useUpdateItemToCart',
    'useCartSimulation',
    'useOrderForm',
    'useCart',
    'useGetDataToCart',
    'useGetOrders',
  ],
  children: [
    ...orderNotices,
    {
      componentName: 'list-detail',
      props: { contextDetail: 'useGetDocuments', style: 'custom-list' },
    },
    notifyOnMessage,
  ],
};
