import { commerceConfig } from '@/framework/config/commerceConfig';

import { getOrderDetails } from './getOrderDetails';
import { NormalizeOrderPlaced } from './NormalizeOrderPlaced';

const [protocol] = commerceConfig.variables.domain.split('//');
const rice = {
  id: '11',
  quantity: 2,
  name: 'Arroz 1 kg',
  detailUrl: '/arroz/p',
  imageUrl: '//pictures/arroz.png',
  listPrice: 459990,
  sellingPrice: 450000,
};
const first = {
  orderId: '1050-01',
  items: [rice],
  totals: [
    { id: 'Items', name: 'Total de los items', value: 919980 },
    { id: 'Discounts', name: 'Descuentos', value: -20000 },
    { id: 'Shipping', name: 'Envío', value: 0 },
    { id: 'Shipping', name: 'Envío de regalo', value: 7 },
  ],
  sellers: [{ id: '1', name: 'Norvanta' }],
  paymentData: { transactions: [{ payments: [{ paymentSystemName: 'Cash' }] }] },
  deliveryParcels: [{ address: { street: 'Calle 10' } }],
  value: 899980,
};
const old = { orderId: '1050-02', value: 5 };

test('what is sold by weight has the price of a unit, and not that of a kilo', () => {
  const papaya = { ...rice, listPrice: 490000, sellingPrice: 245000, unitMultiplier: 0.5 };
  const [order] = NormalizeOrderPlaced({ orders: [{ ...first, items: [papaya] }] } as never)!;
  expect(order!.items[0]!.price.listPrice).toBe(2450);
});

test('reads the orders of a purchase', () => {
  const orders = NormalizeOrderPlaced({ orders: [first, old] } as never);
  expect(orders).toEqual([
    {
      ...first,
      items: [
        {
          id: '11',
          quantity: 2,
          name: 'Arroz 1 kg',
          path: '/arroz/p',
          slug: '/arroz/p',
          price: {
            listPrice: 4599.9,
            value: 0,
            sellingPrice: '$\u00a04.500',
            currencyCode: 'COP',
            discountPercentage: '0',
          },
          images: [{ url: `${protocol}//pictures/arroz.png` }],
        },
      ],
      paymentData: { transactions: [{ payments: [{ paymentSystemName: 'Cash' }] }] },
      deliveryParcels: [{ address: { street: 'Calle 10' } }],
    },
    { orderId: '1050-02', items: [], totals: [], value: 5 },
  ]);
  expect(getOrderDetails(orders)).toEqual([
    { itemsValue: 919980, shippingValue: 0, discountsValue: -20000, paymentMethod: 'Cash' },
    {},
  ]);
});

test.each([null, {}, { errors: [{ message: 'Unknown' }] }])('finds no orders in %j', (answer) => {
  expect(getOrderDetails(NormalizeOrderPlaced(answer as never))).toBeUndefined();
});

test.each([
  [{ ListPrice: '8000', PriceWithoutDiscount: '7000' }, 7000, 13],
  [{ ListPrice: 7000, PriceWithoutDiscount: 7000 }, 7000, '0'],
])('counts the discount of an item that names it: %j', (prices, value, discountPercentage) => {
  const orders = NormalizeOrderPlaced({
    orders: [{ ...first, items: [{ ...rice, ...prices }] }],
  } as never);
  expect(orders![0]!.items[0]!.price).toMatchObject({ value, discountPercentage });
});
