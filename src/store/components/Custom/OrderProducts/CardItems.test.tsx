import { fireEvent, render, screen } from '@testing-library/react-native';

import { NormalizeOrderPlaced } from '@/state/orders/NormalizeOrderPlaced';
import { orderItem } from '@/state/orders/orderItem';
import type { PlacedOrderItem } from '@/state/orders/types';

import { CardItems } from './CardItems';

const product = (quantity: number, more: Partial<PlacedOrderItem> = {}): PlacedOrderItem => ({
  id: '1',
  name: 'Arroz',
  quantity,
  price: { value: 0, listPrice: 5450.9, currencyCode: 'COP', discountPercentage: '0' },
  images: [{ url: '' }],
  ...more,
});
const draw = (...items: PlacedOrderItem[]) =>
  render(<CardItems data={[{ orderId: '1050-01', items }]} />);
const open = () => fireEvent.press(screen.getByRole('button', { name: /ver los productos/ }));

test.each([
  [[2], '+2'],
  [[1, 3], '+3'],
  [[2, 1, 4], '+5'],
  [[1, 1, 1, 1, 9], '+11'],
])('lines of %j units: the last thumbnail counts %s', (quantities, count) => {
  draw(...quantities.map((quantity) => product(quantity)));
  expect(screen.getByText(/^\+/)).toHaveTextContent(count);
});

test.each([[[]], [[{ orderId: '1050-01' }]]])('of %j there is nothing to open', (data) => {
  render(<CardItems data={data} />);
  expect(screen.toJSON()).toBeNull();
});

test('the list names every product, what it cost and what was bought with it', () => {
  const price = { ...product(1).price, value: 4599900 };
  draw(
    product(3),
    product(1, { name: 'Lavadora', price, services: ['Instalación'] }),
    product(1, { name: 'Vaso', isGift: true }),
  );
  expect(screen.queryByText('Pedido #1050-01')).toBeNull();
  open();
  const texts = [
    'Pedido #1050-01',
    '5 productos comprados',
    '$ 5.450',
    '3und',
    'Lavadora',
    '$ 4.599.900',
    '1und · Instalación',
    'Vaso',
    'Gratis',
  ];
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  expect(screen.queryByText('Pedido #1050-01')).toBeNull();
});

test('a product costs in the list what was paid for it, after all offers', () => {
  const line = { id: '1', name: 'Arroz', listPrice: 500_000, price: 450_000, seller: '1' };
  const purchase = { orders: [{ items: [{ ...line, sellingPrice: 400_000 }] }] };
  const [placed] = NormalizeOrderPlaced(purchase)!;
  const [half, free] = [225_000, 0].map((sellingPrice) => orderItem({ ...line, sellingPrice }));
  render(
    <CardItems
      data={[{ orderId: '1050-01', items: [...placed!.items, half!, free!, orderItem(line)] }]}
    />,
  );
  open();
  const prices = screen.getAllByText(/^(\$|Gratis)/).map(({ props }) => props.children);
  expect(prices).toEqual(['$\u00a04.000', '$\u00a02.250', 'Gratis', '$\u00a04.500']);
});

test('a single unit is one product', () => {
  draw(product(1));
  open();
  expect(screen.getByText('1 producto comprado')).toBeOnTheScreen();
});
