import { openCart } from '../cart/openCart';
import type { Line } from '../cart/types';
import { assortmentsOf } from '../catalog/assortmentsOf';
import { sellWarranties } from '../catalog/sellWarranties';
import type { Catalog } from '../catalog/types';
import type { Store } from '../openStore';
import { smallCatalog } from '../testing/smallCatalog';
import { splitBySeller } from './splitBySeller';

const [rice, television] = ['9001', '9003'];

test('each seller brings its own goods, with the warranties of these', () => {
  const catalog: Catalog = structuredClone(smallCatalog);
  const { sku } = assortmentsOf(catalog)['1'].shelf.get(television)!;
  sku.partner = { sellerId: 'valle', sellerName: 'Casa del Valle', offer: sku.offer };
  const { products, table } = sellWarranties(catalog);
  const warranty = table[0]!.warranty.id;
  const store = { warranties: table, assortments: assortmentsOf(catalog, products) } as Store;

  const line = (sku: string, seller: string, quantity: number): Line => ({
    uniqueId: `${sku} ${seller}`,
    sku,
    seller,
    quantity,
    services: [],
  });
  const lines = [
    line(rice, '1', 2),
    line(television, 'valle', 2),
    // Three are for televisions. Nothing is left for the fourth to cover.
    line(warranty, '1', 4),
    line(television, '1', 1),
  ];
  const unitsOf = (parts: Line[]) => parts.map(({ sku, quantity }) => [sku, quantity]);
  const parts = splitBySeller({ ...openCart('1'), lines }, store);

  expect(parts.map((part) => [part.seller, unitsOf(part.lines)])).toEqual([
    [
      { id: '1', name: 'Norvanta' },
      [
        [rice, 2],
        [warranty, 2],
        [television, 1],
      ],
    ],
    [
      { id: 'valle', name: 'Casa del Valle' },
      [
        [television, 2],
        [warranty, 2],
      ],
    ],
  ]);
  expect(lines[2]!.quantity).toBe(4);
});
