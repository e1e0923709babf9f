import type { CartMessage } from '../types';

/** The texts of what a change of the cart couldn't do for want of stock. */
export function getWarningMessages(messages?: CartMessage[] | null) {
  const textsOf = (wanted: string) =>
    (messages ?? []).filter(({ code }) => code === wanted).map(({ text }) => text);
  return {
    withoutStockMessages: textsOf('withoutStock'),
    quantityUnavailableMessages: textsOf('itemQuantityNotAvailable'),
  };
}
