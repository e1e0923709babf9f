/** The screen of one of the customer's orders: the express store opens the one that follows it. */
export const orderPath = (orderId: string, isExpress: boolean): string =>
  `${isExpress ? '/order-status' : '/orders'}/${encodeURIComponent(orderId)}`;
