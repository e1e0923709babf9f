import { settings } from '@/device/settings';

import { template } from './template';

/**
 * What the chain's courier tells of an order of the customer who has signed in. `env` has its `orderId`. The courier
 * knows no order that was cancelled.
 */
const courier = <const Name extends string>(name: Name, path: string, requires: string[]) =>
  template({
    name,
    fetchOptions: {
      url: `${settings.NORVANTA_WEB_STORE}/v1/api/courierservice/orders/{orderId}/${path}`,
      method: 'GET',
    },
    withCookies: true,
    requires,
    exec: [{ name }],
  });

/** The step that an order is at. It has two names, and a screen may have either. */
export const getCurrentOrderStatus = courier('getCurrentOrderStatus', 'status', ['name']);
export const useCurrentOrderStatus = courier('useCurrentOrderStatus', 'status', ['name']);

/** All steps of an order, the first one first. */
export const useOrderStatuses = courier('useOrderStatuses', 'steps', ['0']);
/** All steps of an order, as the main store's notices read them. */
export const useOrderStatusesNrv = courier('useOrderStatusesNrv', 'deliveries', ['code']);

/** The addresses of pages on which an order can be followed. */
export const useGetOrderMap = courier('useGetOrderMap', 'map', ['url']);
export const useGetTimelineStatus = courier('useGetTimelineStatus', 'timeline', ['url']);
export const useGetChatDelivery = courier('useGetChatDelivery', 'chat', ['url']);

/** Who picks the order, and who brings it; without a name as long as that is nobody. */
export const useGetCurrentPicker = courier('useGetCurrentPicker', 'picker', []);
export const useGetCurrentMotorized = courier('useGetCurrentMotorized', 'driver', []);
