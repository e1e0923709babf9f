import { toTheCent } from '@/state/cart/lines/lineTotal';
import type { CartItem } from '@/state/cart/types';

/** A cart as the attribution service takes it: a list for each field. Prices are of one unit, in pesos. */
export const reduceAnalyticsItemsAppsFlyer = (lines: CartItem[]) => ({
  af_content_id: lines.map(({ id }) => String(id)),
  af_content: lines.map(({ name }) => name),
  af_price: lines.map((line) => toTheCent({ ...line, quantity: 1 })),
  af_quantity: lines.map(({ quantity }) => quantity),
  af_currency: 'COP',
});
