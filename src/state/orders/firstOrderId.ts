/**
 * The id of a purchase's first order. A screen is opened with the purchase's group or with the id of one of its orders.
 */
export const firstOrderId = (orderGroup: string): string =>
  orderGroup.includes('-') ? orderGroup : `${orderGroup}-01`;
