import { formType, graphql, rest, userService } from './requests';
import { template } from './template';

export const useOrderSearch = template({
  name: 'useOrderSearch',
  ...rest('GET', 'oms/user/orders'),
  headerOptions: { 'Content-Type': formType, Accept: 'application/json' },
  requires: ['list'],
  parseResponse: {
    to: {
      orders: {
        pathValue: 'list',
        parseFunction: 'OrderSearch',
        function: 'NormalizeOrders',
        sync: true,
      },
    },
  },
  exec: [{ name: 'useOrderSearch', params: ['{input}'] }],
});

export const useOrderDetail = template({
  name: 'useOrderDetail',
  ...rest('GET', 'oms/user/orders/{orderId}'),
  requires: ['orderId'],
  exec: [{ name: 'useOrderDetail' }],
});

/** An order as the platform has it, for whoever wants to know which of the chain's shops brings it. */
export const useGetOrderVtex = template({
  ...useOrderDetail,
  name: 'useGetOrderVtex',
  exec: [{ name: 'useGetOrderVtex' }],
});

/** What the chain itself knows of an order. `input` has its id as `order`. */
export const useOrderDetailNorvanta = template({
  name: 'useOrderDetailNorvanta',
  ...userService('GET', 'order'),
  headerOptions: { 'Content-Type': formType, Accept: 'application/json' },
  requires: ['result'],
  exec: [{ name: 'useOrderDetailNorvanta', params: ['{input}'] }],
});

/** All orders of the customer, from every shop of the chain. Who has none gets no `result`. */
export const useGetOrders = template({
  name: 'useGetOrders',
  ...userService('GET', 'orders'),
  requires: [],
  exec: [{ name: 'useGetOrders' }],
});

export const useCancelOrder = template({
  name: 'useCancelOrder',
  ...rest('POST', 'checkout/pub/orders/{orderId}/user-cancel-request'),
  requires: [],
  exec: [{ name: 'useCancelOrder', params: [{ reason: 'Cancelado por el cliente en la app' }] }],
});

/** The orders of one purchase. `input` has their group. */
export const useOrderPlaced = template({
  name: 'useOrderPlaced',
  ...graphql('orderPlaced'),
  // A purchase without any order counts as no answer.
  requires: ['orderGroup.orders.0'],
  parseResponse: {
    to: {
      ProductSearch: {
        pathValue: 'orderGroup',
        parseFunction: 'ProductSearch',
        function: 'NormalizeOrderPlaced',
        sync: true,
      },
    },
  },
  exec: [{ name: 'useOrderPlaced', params: ['{input}'] }],
});
