import { logAnalyticsEvent } from '@/device/analytics';

import { inDisplayOrder } from '../lines/inDisplayOrder';
import { lineTotal } from '../lines/lineTotal';
import type { CartItem } from '../types';

const departmentOf = ({ categories = [] }: CartItem) =>
  categories[0]?.split('/').find(Boolean) ?? '';

/** Tells the analytics service what somebody has in their cart. */
export function logCartView(items: CartItem[]): void {
  if (items.length === 0) return;
  logAnalyticsEvent('view_cart', {
    currency: 'COP',
    value: items.reduce((total, line) => total + lineTotal(line), 0),
    items: inDisplayOrder(items).map((line) => ({
      item_list_name: 'Cart',
      item_id: line.id || '0',
      item_name: line.name,
      item_brand: line.brand,
      item_category: departmentOf(line),
      // The reports count in millions.
      price: lineTotal(line) / 1_000_000 || 0,
      quantity: line.quantity,
    })),
  });
}
