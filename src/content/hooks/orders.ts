import { formType, rest } from './requests';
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
