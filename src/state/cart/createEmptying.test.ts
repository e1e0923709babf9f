import { line, openCart, pass } from './testing/openCart';

afterEach(() => jest.useRealTimers());

test.each([
  ['an empty cart', [], ['500 empty']],
  [
    'a full cart',
    [line('Arroz', 'A', 1), line('Leche', 'B', 1)],
    ['2000 set Arroz 0, Leche 0', '2000 empty'],
  ],
])('emptying %s ends with emptying the whole cart of the platform', async (_, lines, log) => {
  const { cart, platform } = await openCart(lines);
  cart().clearCart();
  expect(cart().items).toEqual([]);
  await pass(9000);
  expect(platform.takeLog()).toEqual(log);
});
