/*
 * Renders the card with one variation of the `rice` fixture per case, and compares the amounts it
 * shows, in order, with those expected.
 */
import { render, screen } from '@testing-library/react-native';

import { priceOf, rice } from '@/state/catalog/cardFixtures';

import { SearchRelatedProductCard } from './SearchRelatedProductCard';

/**
 * The children are joined because JSX splits "{amount} por 1 un." into several, and the
 * non-breaking space becomes a plain one so that the expected texts can be typed normally.
 */
const texts = () =>
  screen
    .getAllByText(/^\$|^Agotado/)
    .map((text) => [text.props.children].flat().join('').replaceAll('\u00a0', ' '));

test.each<[string, object, string[]]>([
  ['its price', { price: priceOf(5000) }, ['$ 5.000 por 1 un.', '$ 5.000']],
  [
    'what it cost before',
    { price: priceOf(5000, { listPrice: 6000, discountPercentage: 17 }) },
    ['$ 5.000 por 1 un.', '$ 5.000', '$ 6.000'],
  ],
  [
    'what it costs with a card',
    {
      price: priceOf(5000, {
        listPrice: 5000,
        discountPercentage: 20,
        tcDiscount: { id: 'codensaPrice', value: 4000 },
      }),
    },
    ['$ 5.000 por 1 un.', '$ 4.000', '$ 5.000'],
  ],
  [
    'the amounts of the cart, which are in cents',
    { price: priceOf(5000), unitPrice: 1234550, priceTotal: 2469100 },
    ['$ 12.345,5 por 1 un.', '$ 24.691'],
  ],
  ['that it is sold out', { price: undefined, pum: 12 }, ['Agotado', '$ 12']],
])('a suggested product says %s', (_, product, shown) => {
  // With `pum` at 0 its line stays away, unless a case sets it as the last one does.
  render(
    <SearchRelatedProductCard product={{ ...rice, pum: 0, ...product }} onSubmit={() => {}} />,
  );
  expect(texts()).toEqual(shown);
});
