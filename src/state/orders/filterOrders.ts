import { localDay } from '@/framework/utilities/localDay';

import { type FilterOption, filterOptions } from './filterOptions';
import type { OrderListEntry } from './readOrderList';

/** Which of their orders the customer wants to see. */
export interface OrderFilter {
  option: FilterOption;
  /** A part of an order's number, with or without its "#" and "-". */
  search: string;
  /** Days on the customer's calendar. They filter only once both are chosen. */
  from?: Date;
  to?: Date;
}

export const allOrders: OrderFilter = { option: filterOptions[0]!, search: '' };

/** Adds a day to a filter. Once both days are chosen they replace the state or the number that was chosen before. */
export function withDay(filter: OrderFilter, day: Pick<OrderFilter, 'from' | 'to'>): OrderFilter {
  const { from, to } = { ...filter, ...day };
  return from && to ? { ...allOrders, from, to } : { ...filter, ...day };
}

export function filterOrders(orders: OrderListEntry[], filter: OrderFilter): OrderListEntry[] {
  const { option, search, from, to } = filter;
  if (from && to) {
    const [first, last] = [localDay(from), localDay(to)];
    return orders.filter(({ date }) => {
      const day = date?.replaceAll('/', '-');
      return day && first <= day && day <= last;
    });
  }
  if (search) {
    const digits = digitsOf(search);
    return orders.filter(({ orderId }) => digits && digitsOf(orderId).includes(digits));
  }
  if (option === allOrders.option) return orders;
  return orders.filter(
    ({ statusId, orderMedia }) => option.value === statusId || option.value === orderMedia,
  );
}

const digitsOf = (text: string) => text.replace(/\D/g, '');
