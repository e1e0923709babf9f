/*
 * Renders a kit's parts together with its add button and checks that steppers, summary, button and
 * cart agree. The steppers change a choice that is kept apart from the cart's lines until a press
 * on the button carries it over. The cart store is the real one, while focus, city and links are
 * replaced, so a test fills the cart, presses, and reads both the texts and the cart.
 */
import type { NavigationState } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { navigation } from '@/framework/navigation/linkTo';
import { toastHost } from '@/framework/toasts/toastHost';
import type { CartItem } from '@/state/cart/types';
import { useCartStore } from '@/state/cart/useCartStore';
import { product, seller, sku } from '@/state/catalog/catalogFixtures';
import { NormalizeProductDetail } from '@/state/catalog/normalizers/NormalizeProductDetail';
import { kitParts } from '@/state/product/kitParts';

import { AddToCartButton } from '../AddToCart/AddToCartButton';
import { FractionalProducts } from './FractionalProducts';

jest.mock('@/device/attribution', () => ({ logAttributionEvent: jest.fn(async () => 'ok') }));
/**
 * Read by the mock on each call, so a test can change the focus between renders. Jest lets a
 * hoisted factory refer to such outer variables only if their names begin with "mock".
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));
let mockCity = 'Bogotá';
const mockLinkTo = jest.fn();
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    Navigation: { linkTo: mockLinkTo },
    StateMachine: { getData: () => ({ context: { addAddressForm: { city: mockCity } } }) },
  }),
}));

const part = (itemId: string, AvailableQuantity = 7) => ({
  ...sku(itemId, seller({ AvailableQuantity })),
  name: itemId,
});
/**
 * Cuchara has no units available and so stands for a sold-out part.
 */
const kitItems = [part('Olla'), part('Tapa'), part('Cuchara', 0)].map((sku) => ({ sku }));
const [kit] = NormalizeProductDetail(product([{ ...part('Kit'), kitItems }]));

const Page = () => (
  <>
    <FractionalProducts product={kit!} styles={{}} />
    <AddToCartButton product={kit!} isFractional productsFractional={kitParts(kit!)} />
  </>
);

const has = (items: Record<string, number>) =>
  useCartStore.setState({
    items: Object.entries(items).map(([id, quantity]): CartItem => ({
      id,
      uniqueId: `line ${id}`,
      name: id,
      quantity,
    })),
  });
const cart = () =>
  Object.fromEntries(useCartStore.getState().items.map(({ id, quantity }) => [id, quantity]));

async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  // Lets timers of up to 200 ms, and the promises between them, finish before anything is checked.
  await act(() => jest.advanceTimersByTimeAsync(200));
}
const more = (name: string) => press(`Agregar una unidad de ${name}`);
const fewer = (name: string) => press(`Quitar una unidad de ${name}`);
/** What stands below the parts: the summary, if there is one, and the button. */
function says() {
  // Text with several children is joined, so the pieces 2 and X read as "2X".
  const texts = screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(''));
  // The last "+" belongs to the last part's stepper; what follows it is the summary and the
  // button.
  return texts
    .slice(texts.lastIndexOf('+') + 1)
    .join(' ')
    .replaceAll('\u00a0', ' ');
}

let toasts: jest.SpyInstance;
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockCity = 'Bogotá';
  toasts = jest.spyOn(toastHost, 'show').mockImplementation();
  // The store outlives a test, so what the one before left in it is emptied.
  useCartStore.setState({ orderFormId: 'c1', items: [], queuedItems: [], tempQuantity: {} });
});
afterEach(() => jest.useRealTimers());

test('summary, button and cart agree from the opening to the last change', async () => {
  has({ Tapa: 2 });
  render(<Page />);
  expect(says()).toBe('Agregaste Tapa 2X Total: $ 900 Agregado');
  await more('Olla');
  await fewer('Tapa');
  // Each of these parts costs 450, so one of both makes 900 again; but the choice now differs from
  // the two Tapa in the cart, and the button offers to add.
  expect(says()).toBe('Agregaste Olla 1X Tapa 1X Total: $ 900 Agregar');
  expect(cart()).toEqual({ Tapa: 2 });
  await press('Agregar Arroz');
  expect(cart()).toEqual({ Tapa: 1, Olla: 1 });
  expect(says()).toBe('Agregaste Olla 1X Tapa 1X Total: $ 900 Agregado');
  // The cart has lost a part: it is sold out, or was taken out on another screen.
  act(() => has({ Tapa: 1 }));
  // The choice of Olla goes with its line, and the button doesn't offer to put it back.
  expect(says()).toBe('Agregaste Tapa 1X Total: $ 450 Agregado');
  await fewer('Tapa');
  await press('Actualizar Arroz');
  expect(cart()).toEqual({});
  expect(says()).toBe('Agregar');
});

test('a part that has been sold out since stays in the cart until the customer takes it out', async () => {
  has({ Cuchara: 2 });
  render(<Page />);
  screen.getByText('Agotado');
  await more('Olla');
  expect(toasts).not.toHaveBeenCalled();
  await press('Agregar Arroz');
  // The cart holds more of Cuchara than the 0 available, yet adding Olla leaves its line as it
  // was.
  expect(cart()).toEqual({ Cuchara: 2, Olla: 1 });
});

test.each([
  ['geolocalization', 'Agregaste Olla 1X Total: $ 450 Agregar'],
  ['home', 'Agregar'],
])('what was chosen before the customer went to the screen "%s"', async (name, expected) => {
  // With no city, the press leads to the address screen and puts nothing in the cart.
  mockCity = '';
  render(<Page />);
  await more('Olla');
  await press('Agregar Arroz');
  expect(cart()).toEqual({});
  expect(mockLinkTo).toHaveBeenCalledWith('/geo/address');
  jest.spyOn(navigation, 'isReady').mockReturnValue(true);
  const routes = [{ key: name, name }];
  jest.spyOn(navigation, 'getRootState').mockReturnValue({ routes } as NavigationState);
  // Assigns the variable that the mock reads: the page loses the focus and gets it back, and the
  // value ends as true for the test that comes next.
  for (mockIsFocused of [false, true]) screen.rerender(<Page />);
  expect(says()).toBe(expected);
});
