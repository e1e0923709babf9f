/*
 * Describes the screens on which customers list, open and follow their orders, and the page where
 * they write to whoever is working on one. The hook lists at the top are shared between blocks,
 * and the settings for cancelling and for the chat text are built up in small objects that the
 * nodes take as props. The status screen carries both kinds of order and leaves the choice to its
 * `if-vrumo` node.
 */
import type { HookName } from '../hooks';
import { notifyOnMessage, titleBar } from './furniture';
import type { ContentBlock } from './types';

/** Who works on an order, and where the customer writes to them. */
const chatHooks: HookName[] = [
  'useGetChatDelivery',
  'useGetCurrentPicker',
  'useGetCurrentMotorized',
];

/** Buying an order again, and making a list of it. */
const productHooks: HookName[] = [
  'useCart',
  'useAddToCart',
  'useUpdateItemToCart',
  'useProductsByIdentifier',
  'useGetDocuments',
  'useCreateDocument',
  'useUpdateDocument',
];

/**
 * One object under two keys, `store.orders-TabBar` and `store.orders`, so the two screens can't
 * drift apart.
 */
const orderList: ContentBlock = {
  importContext: ['useValidateSession', 'useOrderDetail', ...chatHooks],
  children: [
    titleBar('Mis pedidos'),
    { componentName: 'order-list', props: { style: 'order-list' } },
    notifyOnMessage,
  ],
};

/**
 * `contextCancel` refers to a hook by name, so each screen that takes these settings also lists
 * `useCancelOrder` in its `importContext`.
 */
const cancelling = { contextCancel: 'useCancelOrder', cancelOrder: true };

/** The settings of an order that is followed, with what customers read until somebody works on it. */
const following = (orderDetailChatText: string) => ({
  ...cancelling,
  showOrderDetailChatText: true,
  orderDetailChatText,
});
/**
 * Comes out as the two settings of `cancelling`, `showOrderDetailChatText: true` and this text,
 * which promises a chat with the courier.
 */
const expressOrder = following(
  'Cuando tu pedido esté cerca podrás escribirle a quien te lo lleva.',
);
/**
 * Same shape as `expressOrder`, but here the promised chat is with the person who picks the goods.
 */
const mainStoreOrder = following(
  '¿Te faltó algo? Cuando empecemos a alistar tu pedido podrás escribirle a tu alistador.',
);

/**
 * In `store.order-status`, `children` holds the Vrumo view and `childrenNotVrumo` the other one.
 * Hooks are declared for the whole block, so the list has to cover both views.
 */
export const orders = {
  'store.orders-TabBar': orderList,
  'store.orders': orderList,

  'store.order-detail': {
    importContext: ['useOrderDetail', 'useOrderDetailNorvanta', 'useCancelOrder', ...productHooks],
    children: [
      titleBar('Detalle del pedido'),
      {
        componentName: 'order-detail',
        props: { context: 'useOrderDetail', style: 'order-detail', ...cancelling },
      },
      notifyOnMessage,
    ],
  },

  'store.order-status': {
    importContext: [
      'useOrderDetail',
      'useOrderDetailNorvanta',
      'useCancelOrder',
      'useCurrentOrderStatus',
      'useOrderStatuses',
      'useOrderStatusesNrv',
      'useGetOrderMap',
      'useGetTimelineStatus',
      ...chatHooks,
      ...productHooks,
    ],
    children: [
      {
        componentName: 'if-vrumo',
        props: {},
        children: [{ componentName: 'order-status', props: expressOrder }],
        childrenNotVrumo: [{ componentName: 'order-status-norvanta', props: mainStoreOrder }],
      },
      notifyOnMessage,
    ],
  },

  'store.chat_web_frame': {
    importContext: [],
    children: [
      {
        componentName: 'chat-web-frame',
        // What the courier's page draws around the talk.
        props: { selector: ['.courier-brand', '.courier-legal'], style: 'web-view' },
      },
      notifyOnMessage,
    ],
  },
} satisfies Record<string, ContentBlock>;
