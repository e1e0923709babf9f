/*
 * Sends products and variants to the machine in one long sequence, in which each step builds on
 * the list that the former ones left.
 */
import { startMachine } from '@/framework/machines/startMachine';

import actions from './actions';
import { productManager } from './definition';

const failures = jest.spyOn(console, 'error');
afterEach(() => expect(failures).not.toHaveBeenCalled());

test('each product keeps the variant that was picked last', () => {
  const { send, state } = startMachine(productManager, actions);
  const shirt = { id: 'camiseta', name: 'Camiseta' };
  const shoe = { id: 'tenis' };
  // Ignored, since the first state has no ADD.
  send({ type: 'ADD', product: shirt, selectedSku: 'S' });
  expect(state().context.products).toEqual([]);

  send({ type: 'SELECTED-PRODUCT', product: shirt });
  // Events without a product must change nothing.
  send({ type: 'SELECTED-PRODUCT' });
  send({ type: 'ADD', product: shirt, selectedSku: 'S' });
  send({ type: 'ADD', product: shoe, selectedSku: '38' });
  // "camiseta" is listed with "S" already, so it turns to "M" and stays ahead of "tenis".
  send({ type: 'ADD', product: shirt, selectedSku: 'M' });
  send({ type: 'ADD' });
  expect(state()).toEqual({
    value: 'active',
    context: {
      selectedProduct: shirt,
      products: [
        { ...shirt, selectedSku: 'M' },
        { ...shoe, selectedSku: '38' },
      ],
    },
  });
  // The list holds a copy, so the product that was sent gets no variant.
  expect(shirt).not.toHaveProperty('selectedSku');

  send({ type: 'REMOVE', product: { id: 'unknown' } });
  send({ type: 'REMOVE', product: shirt });
  expect(state().context.products).toEqual([{ ...shoe, selectedSku: '38' }]);
});
