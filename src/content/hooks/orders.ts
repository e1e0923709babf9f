import { formType, graphql, rest } from './requests';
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

/** The orders of one purchase. `input` has their group. */
export const useOrderPlaced = template({
  name: 'useOrderPlaced',
  ...graphql('orderPlaced'),
  requires: ['orderGroup.orders'],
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
