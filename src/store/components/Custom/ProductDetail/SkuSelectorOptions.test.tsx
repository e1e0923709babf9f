import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { useState } from 'react';

import { useCartStore } from '@/state/cart/useCartStore';
import { productWith } from '@/state/product/productFixtures';
import { findSku, type SkuSelection } from '@/state/product/skuChoice';

import { SkuSelectorOptions } from './SkuSelectorOptions';

const mockSend = jest.fn();
const mockCommons = { StateMachine: { send: mockSend } };
jest.mock('@/framework/commerce/useCommons', () => ({ useCommons: () => mockCommons }));

const trousers = productWith(['Cintura', 'Largo'], {
  short: { values: ['30', '30'], stock: 1 },
  long: { values: ['30', '32'], stock: 1 },
  wide: { values: ['32', '32'], stock: 1 },
  huge: { values: ['40', '32'], stock: 0 },
});

function Page({ product = trousers, start }: { product?: typeof trousers; start: SkuSelection }) {
  const [selectedSku, choose] = useState(start);
  return (
    <SkuSelectorOptions
      fields={product.skuSpecifications}
      product={product}
      style=""
      selectedSku={selectedSku}
      sku={findSku(product, selectedSku)}
      onStateChangeSelectedSku={choose}
    />
  );
}
const short = [
  { displayName: 'Cintura', value: '30' },
  { displayName: 'Largo', value: '30' },
];
const option = (field: string, name: string) =>
  within(screen.getByLabelText(field)).getByRole('radio', { name });
const chosen = (field: string) =>
  within(screen.getByLabelText(field))
    .getAllByRole('radio', { checked: true })
    .map(({ props }) => props.accessibilityLabel);

beforeEach(() => {
  mockSend.mockClear();
  useCartStore.setState({ items: [] });
});

test('each field has its own choice, and one that nobody sells is said to be none', () => {
  render(<Page start={short} />);
  fireEvent.press(option('Largo', '32'));
  expect([chosen('Cintura'), chosen('Largo')]).toEqual([['30'], ['32']]);
  expect(screen.queryByText(/combinación/)).toBeNull();
  const region = screen.UNSAFE_getByProps({ accessibilityLiveRegion: 'polite' });
  fireEvent.press(option('Cintura', '40, agotado'));
  fireEvent.press(option('Largo', '30'));
  // A screen reader says what changes in a region that was there before.
  expect(region.props.children).toBe('No tenemos esta combinación. Elige otra.');
});

test('the machines hear of each SKU: that of the cart once it has the product', () => {
  render(<Page start={short} />);
  useCartStore.setState({ items: [{ id: 'short', uniqueId: 'A', quantity: 1 }] });
  fireEvent.press(option('Cintura', '32'));
  fireEvent.press(option('Largo', '32'));
  expect(mockSend.mock.calls).toEqual([
    ['productManager', 'ADD', { product: trousers, selectedSku: { id: 'short', value: short } }],
    ['cartManager', 'EDIT-VARIANT', { product: trousers, variantId: 'wide' }],
  ]);
});

test('a colour without a name is called like the nearest that has one', () => {
  const flask = productWith(['Color'], { a: { values: ['#1d4ed8'], stock: 1 } });
  render(<Page product={flask} start={[{ displayName: 'Color', value: '#1d4ed8' }]} />);
  expect(chosen('Color')).toEqual(['Azul']);
});
