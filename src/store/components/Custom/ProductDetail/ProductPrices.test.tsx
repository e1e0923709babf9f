import { render, screen } from '@testing-library/react-native';

import { priceOf } from '@/state/catalog/cardFixtures';
import type { CardTable } from '@/state/catalog/types';
import { Image } from '@/store/components/common/primitives';

import { ProductPrices, SoldBy } from './ProductPrices';

const show = (price?: ReturnType<typeof priceOf>) =>
  render(<ProductPrices product={{ price }} sheet={{}} />);
/** The prices, in the order in which they are shown. */
const amounts = () => screen.getAllByText(/\$|Agotado/).map(({ props }) => props.children);

test.each([
  ['one', priceOf(900.5), ['$\u00a0900,5']],
  ['the old one last', priceOf(900, { listPrice: 1000 }), ['$\u00a0900', '$\u00a01.000']],
  [
    'that with a card first',
    priceOf(900, { tcDiscount: { id: 'tcnPrice', value: '800' } }),
    ['$\u00a0800', '$\u00a0900'],
  ],
  ['none when it is sold out', priceOf(900, { AvailableQuantity: 0 }), ['Agotado']],
  ['none when nobody sells it', undefined, ['Agotado']],
])('of its prices a product shows %s', (_, price, expected) => {
  show(price);
  expect(amounts()).toEqual(expected);
});

test.each<[CardTable, logo: string, label: string, texts: number]>([
  ['tcnPrice', 'TC-norvanta.svg', 'con tarjeta Norvanta', 1],
  ['codensaPrice', 'Tcodensa.png', 'con tarjeta Codensa', 0],
  ['codensaElectroPrice', 'TC-norvanta.svg', 'con tarjeta Codensa', 0],
])('the price of %s is told to be that of its card', (id, logo, label, texts) => {
  const price = priceOf(900, { tcDiscount: { id, value: 800 } });
  render(<ProductPrices product={{ price }} sheet={{}} inWords />);
  expect(screen.UNSAFE_getByType(Image).props).toMatchObject({
    src: expect.stringContaining(logo),
    label,
  });
  expect(screen.queryAllByText('Con tarjeta Norvanta')).toHaveLength(texts);
});

test.each([
  ['ALMACENES NORVANTA S.A.', 'Norvanta'],
  ['Cocinas del Valle', 'Cocinas del Valle'],
])('%s sells as %s', (sellerName, name) => {
  render(<SoldBy product={{ price: priceOf(900, { sellerName }) }} sheet={{}} />);
  screen.getByText(name);
});
