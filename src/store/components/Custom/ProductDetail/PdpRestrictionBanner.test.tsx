import { render, screen } from '@testing-library/react-native';

import { PdpRestrictionBanner } from './PdpRestrictionBanner';

let mockRoute: string;
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({ Navigation: { route: () => ({ name: mockRoute }) } }),
}));
jest.mock('@/store/components/common/primitives', () => {
  const { Text } = jest.requireActual('react-native');
  return { Text, Link: ({ text, href }: any) => <Text>{`[${text}](${href})`}</Text> };
});

const policy = 'Política de Venta de Productos Nocivos.';
const link = `[${policy}](/tyc_nocivos)`;
const liquor = (message: string) => ({
  categories: ['/licores'],
  restrictedMessages: { liquor: { message, showRestriction: true } },
});
const inCart = {
  restrictedMessagesCart: { message: 'Eres mayor' },
  restrictedProductsInCart: true,
};

test.each<[string, string, object, string | undefined]>([
  ['a text without the policy', 'product', liquor('Con cuidado'), 'Con cuidado'],
  ['one link to it', 'product', liquor(`La ${policy} O la ${policy}`), `La ${link} O la ${policy}`],
  ['what a document says', 'product', { props: liquor('Con cuidado') }, 'Con cuidado'],
  [
    'the message of the cart',
    'cart.customer',
    { ...liquor('Con cuidado'), ...inCart },
    'Eres mayor',
  ],
  ['nothing', 'cart.customer', { ...inCart, restrictedProductsInCart: false }, undefined],
  ['nothing', 'home', { ...liquor('Con cuidado'), ...inCart }, undefined],
])('shows %s on the screen %s', (_, route, props, expected) => {
  mockRoute = route;
  render(<PdpRestrictionBanner {...props} />);
  if (expected) screen.getByText(expected);
  else expect(screen.toJSON()).toBeNull();
});
