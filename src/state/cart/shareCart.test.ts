import { startMachines, stateMachines } from '@/framework/machines/stateMachines';

import { machine } from '../machines/machine';
import { machineActions } from '../machines/machineActions';
import { emptyCart } from './emptyCart';
import { line } from './testing/openCart';
import { useCartStore } from './useCartStore';

const cart = useCartStore.getState;
const idCart = () => stateMachines.getData('geoManager')?.context.idCart;

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

test('the address machine knows the cart, also one from before its start', () => {
  cart().saveOrderFormId('c1');
  useCartStore.setState({ items: [line('Arroz', 'A', 1)] });
  startMachines({ machine, machineActions });
  expect(idCart()).toBe('__ofid=c1');
  expect(cart().getTotalQuantity()).toBe(1);

  cart().saveOrderFormId('c2');
  expect(idCart()).toBe('__ofid=c2');
  cart().saveOrderFormId(undefined);
  expect(idCart()).toBeNull();
});

test('the cart of a customer who signs out is gone', async () => {
  startMachines({ machine, machineActions });
  cart().saveOrderFormId('c1');
  useCartStore.setState({ items: [line('Arroz', 'A', 1)] });
  stateMachines.send('geoManager', 'RESET');
  await null;
  expect(cart()).toMatchObject({ orderFormId: undefined, items: [] });
  expect(idCart()).toBeNull();
});

test.each([
  ['ana@example.com', true],
  ['Ana@Example.com', true],
  ['eva@example.com', false],
])('a cart that waits for Ana waits on when %s gets in: %s', (email, isKept) => {
  startMachines({ machine, machineActions });
  const known = { ...emptyCart, perhapsPaid: [] };
  const keptCarts = [{ orderFormId: 'c1', email: 'ana@example.com', salesChannel: 1, known }];
  useCartStore.setState({ keptCarts, isCustomers: false });
  stateMachines.send('authentication', 'LOGIN', { user: { email } });
  expect(cart().keptCarts).toEqual(keptCarts);
  stateMachines.send('authentication', 'LOGIN_SUCCESS');
  expect(cart().keptCarts).toEqual(isKept ? keptCarts : []);
});
