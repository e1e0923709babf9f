import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { type EngineData, EngineProvider } from '@/framework/screens/EngineProvider';
import { useCartStore } from '@/state/cart/useCartStore';
import type { CartItem } from '@/state/cart/types';
import type { Dialog } from '@/state/checkout/pay';

import { CartSummary, CartSummaryNode } from './CartSummary';

let mockArrive: (dialog?: Dialog) => void;
const mockPay = jest.fn(() => new Promise((resolve) => (mockArrive = resolve)));
jest.mock('@/state/checkout/pay', () => ({ pay: () => mockPay() }));
jest.mock('@/framework/screens/ExtensionProvider', () => ({ useExtension: () => ({ hooks: {} }) }));
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({ StateMachine: { getData: () => undefined } }),
}));

/** The dialogs of the way, as far as the summary has to do with them. */
let mockEmail: any;
let mockOffer: any;
jest.mock('../GuestEmail/ModalGuestEmail', () => ({
  ModalGuestEmail: (props: any) => void (mockEmail = props),
}));
jest.mock('../LastCraving/ModalLastCraving', () => ({
  ModalLastCraving: (props: any) => void (mockOffer = props),
}));
jest.mock('../AgeValidation/ModalValidationAge', () => ({ ModalValidationAge: () => null }));
jest.mock('../ProductDetail/PdpRestrictionBanner', () => ({ PdpRestrictionBanner: () => null }));

const off = { showRestriction: false, value: '' };
const restrictedMessages = {
  message: '',
  restrictedCategories: { cigarettes: off, liquor: off },
};
const rice = { id: '1', uniqueId: 'a', quantity: 2, unitPrice: 123456700 } as CartItem;

const props = { restrictedMessages, modalProductListQuery: '', loading: false } as const;

beforeEach(() => {
  mockPay.mockClear();
  useCartStore.setState({ items: [rice], unavailableChangedItems: [] });
  render(<CartSummary {...props} />);
});

const press = (name: string) => fireEvent.press(screen.getByText(name));

test('a press shows at once that it is worked on, and the button works again whatever came of it', async () => {
  screen.getByText('$ 2.469.134');
  press('Ir a pagar');
  press('Cargando...');
  expect(mockPay).toHaveBeenCalledTimes(1);
  await act(async () => mockArrive());
  press('Ir a pagar');
  expect(mockPay).toHaveBeenCalledTimes(2);
});

test('the question for the e-mail can open the offer before it closes itself', async () => {
  press('Ir a pagar');
  await act(async () => mockArrive('email'));
  expect([mockEmail.showModalGuestEmail, mockOffer.showModalLastCraving]).toEqual([true, false]);
  act(() => {
    mockEmail.setModalLastCraving(true);
    mockEmail.setShowModalGuestEmail(false);
  });
  expect([mockEmail.showModalGuestEmail, mockOffer.showModalLastCraving]).toEqual([false, true]);
});

test('what cannot be delivered keeps a cart from being paid until it is taken out', () => {
  const gone = { ...rice, uniqueId: 'b' };
  act(() => useCartStore.setState({ items: [rice, gone], unavailableChangedItems: [gone] }));
  screen.getByText('Quita los productos no disponibles para poder pagar.');
  press('Ir a pagar');
  expect(mockPay).not.toHaveBeenCalled();
  act(() => useCartStore.setState({ items: [rice] }));
  press('Ir a pagar');
  expect(mockPay).toHaveBeenCalledTimes(1);
});

test.each([
  ['stands below other nodes', 'rich-text', 1],
  ['leaves it to the list of the cart, which has a summary', 'cart-list', 0],
])('as a node it %s', (_, componentName, count) => {
  screen.unmount();
  const children = [{ componentName: 'grid', children: [{ componentName }] }];
  const documents = { blocks: { 'store.cart.customer': { children } }, routes: {}, rawHooks: {} };
  render(
    <EngineProvider data={documents as unknown as EngineData}>
      <NavigationRouteContext value={{ key: 'cart', name: 'cart.customer' }}>
        <CartSummaryNode props={props} />
      </NavigationRouteContext>
    </EngineProvider>,
  );
  expect(screen.queryAllByText('Ir a pagar')).toHaveLength(count);
});
