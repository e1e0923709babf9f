import { product, seller, sku } from '@/state/catalog/catalogFixtures';

import type { PlacedOrder } from '../types';
import { reportSponsoredPurchase } from './reportSponsoredPurchase';

test('a long order is reported whole, each product at the list price of a unit', async () => {
  const reports: any[] = [];
  const hooks = {
    // The platform gives no more of them, whoever asks for more.
    useProductsByIdentifier: async ({ input }: any) => ({
      useProductsByIdentifier: {
        productsByIdentifier: input.values.slice(0, 50).map((id: string) =>
          product([{ ...sku(id, seller({ ListPrice: 4900 })), unitMultiplier: 0.5 }], {
            productId: `of ${id}`,
          }),
        ),
      },
    }),
    useSendAuctionEventsPurchases: async ({ purchases }: any) => void reports.push(...purchases),
  };
  const items = Array.from({ length: 51 }, (_, index) => ({ id: `${index}`, quantity: 2 }));
  await reportSponsoredPurchase(hooks as never, { items } as PlacedOrder, 'ana');

  expect(reports).toHaveLength(1);
  expect(reports[0]).toMatchObject({ opaqueUserId: 'ana' });
  expect(reports[0].items).toHaveLength(51);
  expect(reports[0].items.at(-1)).toEqual({
    productId: 'of 50',
    unitPrice: 2450,
    quantity: 2,
    vendorId: 'norvanta',
  });
});
