/** The first order of a purchase that a screen was opened with: by the group of its orders, or by one of them. */
export const firstOrderId = (orderGroup: string): string =>
  orderGroup.includes('-') ? orderGroup : `${orderGroup}-01`;
