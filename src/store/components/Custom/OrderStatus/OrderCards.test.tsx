import { render, screen } from '@testing-library/react-native';

import normalizeOrderStatus from '@/state/orders/normalizeOrderStatus';

import { Products } from './OrderCards';

test.each([
  ['1 producto', [1]],
  ['3 productos', [3]],
  ['4 productos', [3, 1]],
])('an order has %s when its lines have %j units', (text, quantities) => {
  const items = quantities.map((quantity) => ({ id: '1', name: 'Arroz', quantity }));
  const order = normalizeOrderStatus({ orderId: '1-01', items })!;
  render(<Products title="Tu entrega" order={order} />);
  screen.getByText(text);
});
