import type { CartItem } from '@/state/cart/types';

import { reduceAnalyticsItemsAppsFlyer } from './reduceAnalyticsItemsAppsFlyer';

test('the attribution service hears what one unit costs, to the cent', () => {
  const rice = { id: '12', name: 'Arroz', quantity: 2, unitPrice: 250 } as CartItem;
  expect(reduceAnalyticsItemsAppsFlyer([rice])).toEqual({
    af_content_id: ['12'],
    af_content: ['Arroz'],
    af_price: [2.5],
    af_quantity: [2],
    af_currency: 'COP',
  });
});
