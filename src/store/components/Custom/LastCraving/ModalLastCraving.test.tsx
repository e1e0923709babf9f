/*
 * Checks the last suggestion before the checkout: the hidden sheet looks for products that go with
 * the cart's dearest line, shows them once it is opened, and leads on by a press, or by itself if
 * nothing was found. The search, the checkout and the shelf cards are replaced; the cart and toast
 * states are the real ones. Time is faked, so the tests move the clock past the quiet time that
 * comes before a search. Most of them render the sheet hidden, wait 2000 ms and rerender it shown.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { logAttributionEvent } from '@/device/attribution';
import { toastHost, useToastState } from '@/framework/toasts/toastHost';
import type { CartItem } from '@/state/cart/types';
import { useCartStore } from '@/state/cart/useCartStore';
import type { NormalizedProduct } from '@/state/catalog/types';
import { hasLastCraving } from '@/state/checkout/lastCraving/useLastCraving';
import { openCheckout } from '@/state/checkout/openCheckout';
import type { LastCravingSettings } from '@/state/checkout/types';
import { findLastCraving } from '@/state/recommendations/findLastCraving';

import { ModalLastCraving } from './ModalLastCraving';

jest.mock('@/framework/screens/ExtensionProvider', () => ({ useExtension: () => ({ hooks: {} }) }));
jest.mock('@/device/attribution', () => ({ logAttributionEvent: jest.fn(async () => 'ok') }));
jest.mock('@/state/checkout/openCheckout', () => ({ openCheckout: jest.fn(async () => true) }));
jest.mock('@/state/recommendations/findLastCraving', () => ({ findLastCraving: jest.fn() }));
jest.mock('../ProductShowcase/ShelfCards', () => ({
  // Draws the names as one joined string, so that cards() can be compared whole. React Native is
  // fetched inside because the factory is hoisted above the imports.
  ShelfCards({ products }: { products: { name: string }[] }) {
    const { Text } = jest.requireActual('react-native');
    return <Text testID="cards">{products.map(({ name }) => name).join('')}</Text>;
  },
}));
let mockPlace: string;
/**
 * Reads the place at the moment of the call, so a test gets the one that was set just before it.
 */
const mockGetData = () => ({ context: { addAddressForm: { geoCoordinates: mockPlace } } });
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({ StateMachine: { getData: mockGetData } }),
}));

const find = jest.mocked(findLastCraving);
const show = jest.spyOn(toastHost, 'show').mockImplementation();
const setModalLastCraving = jest.fn();

const settings: LastCravingSettings = {
  status: true,
  showCheckoutLastCravingShowCase: true,
  showTitleText: true,
  titleText: '¿Un último antojo?',
  showSubTitleText: true,
  subTitleText: 'Van bien con lo que llevas',
  buttonText: 'Continuar al pago',
  analyticsTagbuttonText: 'last craving continue',
};
const restrictedCategories = {
  liquor: { showRestriction: true, value: 'Licores' },
  cigarettes: { showRestriction: true, value: 'Cigarrillos y Vaporizadores' },
};
const sheet = (isShown: boolean, changes: Partial<LastCravingSettings> = {}) => (
  <ModalLastCraving
    showModalLastCraving={isShown}
    setModalLastCraving={setModalLastCraving}
    style="default-cartSummary"
    modalLastCravingProps={{ ...settings, ...changes }}
    restrictedMessages={{ message: '', restrictedCategories }}
    loading={false}
  />
);

/**
 * Takes whole pesos, while the cart counts in hundredths: 10 becomes 1000.
 */
const line = (id: string, pesos: number): CartItem => ({
  id,
  uniqueId: id,
  quantity: 1,
  unitPrice: pesos * 100,
});
const fill = (...items: CartItem[]) => act(() => useCartStore.setState({ items }));
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const cards = () => screen.queryByTestId('cards')?.props.children;
const events = () => jest.mocked(logAttributionEvent).mock.calls.map(([name]) => name);
/**
 * The ids of the lines that were searched for, in order, from the second argument of each call.
 */
const askedFor = () => find.mock.calls.map(([, { id }]) => id);

let places = 0;
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  // Another place for each test, since the app remembers for a while what it has found for one.
  mockPlace = `-75,${++places}`;
  // Clearing the mocks keeps their implementations, so the default has to be set again after a
  // test that changed it. It answers with a product named after the line asked for, which tells
  // whose answer is on show.
  find.mockImplementation(async (_, { id }) => [{ id, name: id } as NormalizedProduct]);
  useCartStore.setState({ items: [line('A', 10), line('B', 10)], unavailableChangedItems: [] });
});
afterEach(() => jest.useRealTimers());

test('goes with the dearest line, the later of two, once the cart is left alone', async () => {
  render(sheet(false));
  // Ten changes, 500 ms apart, with the dearest line switching between B at 30 and A: five seconds
  // pass, yet without enough quiet for a search.
  for (let price = 11; price < 21; price++) {
    await pass(500);
    fill(line('A', price), line('B', price % 2 ? 30 : 0));
  }
  expect(find).not.toHaveBeenCalled();
  fill(line('A', 10), line('B', 10));
  await pass(2000);
  expect(askedFor()).toEqual(['B']);
  expect(hasLastCraving(settings)).toBe(true);
  screen.unmount();
  // What was found belongs to the mounted sheet and goes with it.
  expect(hasLastCraving(settings)).toBe(false);
});

test('a late answer for the line before changes nothing, and nothing changes while it is looked at', async () => {
  find.mockImplementationOnce(async (_, { id }) => {
    // The search for B starts within the first 2000 ms and answers 5000 ms later, when A has
    // become the dearest and has had its own answer.
    await new Promise((resolve) => setTimeout(resolve, 5000));
    return [{ id, name: id } as NormalizedProduct];
  });
  render(sheet(false));
  await pass(2000);
  fill(line('A', 20), line('B', 10));
  await pass(9000);
  screen.rerender(sheet(true));
  expect(cards()).toBe('A');

  // C is now the dearest, but the sheet is open: the cards stay and no search for C is made.
  fill(line('A', 20), line('C', 30));
  await pass(9000);
  expect(cards()).toBe('A');
  expect(askedFor()).toEqual(['B', 'A']);
});

test('leads on to the checkout', async () => {
  render(sheet(false));
  await pass(2000);
  screen.rerender(sheet(true));
  expect(openCheckout).not.toHaveBeenCalled();
  await act(async () => fireEvent.press(screen.getByText('Continuar al pago')));
  expect(openCheckout).toHaveBeenCalledTimes(1);
  expect(setModalLastCraving.mock.calls).toEqual([[false]]);
  expect(events()).toEqual(['af_last_craving_view', 'af_last_craving_continue_click_v3']);
});

test('shows above itself what the cart says of a product that is added here', async () => {
  render(sheet(false));
  await pass(2000);
  screen.rerender(sheet(true));
  const text1 = 'Número de unidades no disponibles';
  act(() => useToastState.setState({ shown: { type: 'error', text1 } }));
  expect(screen.getByText(text1)).toBeTruthy();
  // The toast state outlives the test, so it is emptied again.
  act(() => useToastState.setState({ shown: undefined }));
});

test('keeps who closes it from going on, while the cart is made ready', async () => {
  let isWanted = () => true;
  // Catches the predicate that the sheet hands to openCheckout and returns a promise that never
  // settles, so the cart is still being made ready when the sheet is closed.
  jest.mocked(openCheckout).mockImplementationOnce(async (wanted = isWanted) => {
    isWanted = wanted;
    return new Promise(() => {});
  });
  render(sheet(false));
  await pass(2000);
  screen.rerender(sheet(true));
  fireEvent.press(screen.getByText('Continuar al pago'));
  expect(isWanted()).toBe(true);
  fireEvent.press(screen.getAllByRole('button', { name: 'Cerrar' }).at(-1)!);
  expect(isWanted()).toBe(false);
});

test('lets the customer pass by itself when nothing is found', async () => {
  find.mockRejectedValue(new Error('no'));
  render(sheet(false));
  // While the search hasn't ended there may still be something to show, so the answer is yes until
  // it has failed.
  expect(hasLastCraving(settings)).toBe(true);
  screen.rerender(sheet(true));
  expect(screen.getByLabelText('Cargando')).toBeTruthy();
  // Nothing is pressed here: the failed search itself closes the sheet and opens the checkout.
  await pass(2000);
  expect(openCheckout).toHaveBeenCalledTimes(1);
  expect(setModalLastCraving.mock.calls).toEqual([[false]]);
  expect(hasLastCraving(settings)).toBe(false);
});

test('closes when something in the cart can no longer be delivered', async () => {
  render(sheet(false));
  await pass(2000);
  screen.rerender(sheet(true));
  // The sheet closes without a press and leaves the reason in a toast.
  act(() => useCartStore.setState({ unavailableChangedItems: [line('A', 10)] }));
  expect(setModalLastCraving.mock.calls).toEqual([[false]]);
  expect(show.mock.calls).toMatchObject([[{ text2: 'Algunos productos no estan disponibles' }]]);
});

test.each([{ status: false }, { showCheckoutLastCravingShowCase: false }])(
  'asks and reports nothing with %j',
  async (off) => {
    render(sheet(false, off));
    // Far longer than the 2000 ms after which other tests see a search.
    await pass(9000);
    expect(find).not.toHaveBeenCalled();
    expect(events()).toEqual([]);
    expect(hasLastCraving({ ...settings, ...off })).toBe(false);
  },
);

test('goods for adults are only offered to who has confirmed their age for others', async () => {
  const categories = ['/Licores/', '/Licores/Ron/'];
  find.mockResolvedValue([
    { id: 'Ron', name: 'Ron', categories },
    { id: 'Pan', name: 'Pan' },
  ] as NormalizedProduct[]);
  render(sheet(true));
  await pass(2000);
  expect(cards()).toBe('Pan');
  // The second line is now liquor, which counts as a confirmed age, so Ron appears. The clock
  // isn't moved, so this is the earlier answer filtered anew and not another search.
  fill(line('A', 10), { ...line('B', 10), categories });
  expect(cards()).toBe('RonPan');
});
