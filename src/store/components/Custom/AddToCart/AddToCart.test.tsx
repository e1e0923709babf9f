import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';

import { logAttributionEvent } from '@/device/attribution';
import { toastHost } from '@/framework/toasts/toastHost';
import type { CartItem } from '@/state/cart/types';
import { useCartStore } from '@/state/cart/useCartStore';
import { priceOf, rice } from '@/state/catalog/cardFixtures';

import { AddToCartButton, type AddToCartButtonProps, type AddToCartProps } from './AddToCartButton';
import { AddToCartOrSelector } from './AddToCartOrSelector';
import { QuantitySelector } from './QuantitySelector';
import { RemoveButton } from './RemoveButton';

jest.mock('@/device/attribution', () => ({ logAttributionEvent: jest.fn(async () => 'ok') }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
const mockLinkTo = jest.fn();
const mockContexts: Record<string, object> = {};
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    Navigation: { linkTo: mockLinkTo, route: () => ({ name: 'home' }) },
    StateMachine: { getData: (name: string) => ({ context: mockContexts[name] }) },
  }),
}));

const cart = useCartStore.getState;
const lines = () => cart().items.map(({ id, quantity }) => `${quantity} ${id}`);
const line = (facts: Partial<CartItem> = {}): CartItem => ({
  id: '9001',
  uniqueId: 'A',
  quantity: 1,
  name: rice.name,
  ...facts,
});
const events = () => jest.mocked(logAttributionEvent).mock.calls.splice(0);

const settle = (time = 60) => act(() => jest.advanceTimersByTimeAsync(time));
async function press(name: RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}
const isDisabled = (name: RegExp) =>
  screen.getByRole('button', { name }).props.accessibilityState?.disabled === true;
const plus = /^Agregar una unidad de Arroz/;
const minus = /^Quitar una unidad de Arroz/;
const add = /^Agregar Arroz/;

const live = (isThere = true) => {
  mockContexts.geoManager = { addAddressForm: { city: isThere ? 'Bogotá' : '' }, idCart: 'c1' };
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(toastHost, 'show').mockImplementation();
  useCartStore.setState({ orderFormId: 'c1', items: [], queuedItems: [], tempQuantity: {} });
  live();
  mockContexts.settingsStore = { settings: [] };
});
afterEach(() => jest.useRealTimers());

describe('on a card', () => {
  const draw = (props: Partial<AddToCartProps> = {}) =>
    render(<AddToCartOrSelector product={rice} {...props} />);

  test('the button gives way to the stepper, whose last minus brings it back', async () => {
    draw();
    await press(add);
    expect(lines()).toEqual(['1 9001']);
    // The platform's cart doesn't tell the stock.
    act(() => useCartStore.setState({ items: [line()] }));
    for (let taps = 0; taps < 10; taps++)
      fireEvent.press(screen.getByRole('button', { name: plus }));
    await settle();
    // Seven are in stock.
    expect(lines()).toEqual(['7 9001']);
    expect(isDisabled(plus)).toBe(true);
    for (let taps = 0; taps < 7; taps++) await press(minus);
    expect(lines()).toEqual([]);
    expect(isDisabled(add)).toBe(false);
  });

  test('without an address it is reported, and the customer asked for one; then it works', async () => {
    live(false);
    draw({ isMostPopular: true });
    await press(add);
    expect(lines()).toEqual([]);
    expect(events().map(([name]) => name)).toEqual(['af_add_to_cart']);
    expect(mockLinkTo).toHaveBeenCalledWith('/geo/address');
    live();
    await press(add);
    expect(lines()).toEqual(['1 9001']);
  });

  test.each([
    [0, 1],
    [3, 3],
  ])('what was chosen on the page, %d, is only reported', async (chosen, reported) => {
    useCartStore.setState({ tempQuantity: { '9001': chosen } });
    draw();
    await press(add);
    expect(lines()).toEqual(['1 9001']);
    expect(events()[0]![1].af_quantity).toBe(reported);
  });

  test('a gift of the same SKU is not the product', () => {
    useCartStore.setState({ items: [line({ isGift: true })] });
    draw();
    screen.getByRole('button', { name: add });
  });

  test('a warranty belongs to the line of its product', async () => {
    const productWarranty = { id: 'W', isWarranty: true, parentItemId: 'old', images: [] };
    draw({ warrantyPlu: 'W', productWarranty });
    await press(add);
    const [product, warranty] = cart().items;
    expect(warranty).toMatchObject({ id: 'W', parentItemId: product!.uniqueId, quantity: 1 });
  });

  test('is drawn again only for its own product', async () => {
    const other = { ...rice, price: priceOf(100, { itemId: '9002' }) };
    const onRender = jest.fn();
    render(
      <Profiler id="card" onRender={onRender}>
        <AddToCartOrSelector product={rice} />
      </Profiler>,
    );
    await settle();
    onRender.mockClear();
    await act(() => cart().addItem({ id: other.price.itemId, name: 'Otro' }));
    expect(onRender).not.toHaveBeenCalled();
    await act(() => cart().addItem({ id: '9001', name: 'Arroz' }));
    expect(onRender).toHaveBeenCalled();
  });

  test('is quiet once the express store sells no more', () => {
    mockContexts.settingsStore = { settings: [{}, { active: true, limitProducts: 2 }] };
    useCartStore.setState({ items: [line({ id: 'x', quantity: 2 })] });
    draw();
    expect(isDisabled(/^Limite alcanzado/)).toBe(true);
  });
});

test('the events of an addition, in their order', async () => {
  const list = { analyticsTagAdd: 'Most Popular', collection: 'Ofertas', isMostPopular: true };
  const style = 'nua-chat-add-to-cart';
  render(<AddToCartButton product={rice} {...list} isLastCraving style={style} />);
  await press(add);
  const addition = {
    section: 'Supermercado',
    product_name: rice.name,
    product_category: 'Despensa',
    af_price: 5450,
    af_currency: 'COP',
    af_quantity: 1,
  };
  const attribution = {
    af_content_id: '9001',
    af_content_type: 'product',
    af_currency: 'COP',
    af_price: 5450,
    af_quantity: 1,
    product_name: rice.name,
    product_brand: 'Granavera',
    product_category: 'Despensa',
    af_collection: 'Ofertas',
    source: 'personal_shopper_chat',
    source_type: 'personal_shopper',
    screen_name: 'home',
    product_original_price: 5450,
    product_discount: 0,
    timestamp: expect.stringMatching(/^\d{4}-.*Z$/),
  };
  expect(events()).toEqual([
    ['af_last_craving_add_to_cart', addition],
    ['af_add_to_cart', attribution],
    ['af_Most_Popular_click_v3', attribution],
    ['af_Most_Popular_add_to_cart_v3', addition],
  ]);
});

describe("on a product's page", () => {
  const page = (product = rice) => (
    <>
      <QuantitySelector variant="detailMode" product={product} />
      <AddToCartButton variant="detailMode" product={product} />
    </>
  );
  const draw = () => render(page());

  test('the button applies what the stepper says', async () => {
    draw();
    expect(isDisabled(minus)).toBe(true);
    await press(add);
    expect(isDisabled(/^Agregado/)).toBe(true);
    await press(plus);
    await press(plus);
    await press(/^Actualizar/);
    expect(lines()).toEqual(['3 9001']);
    for (let taps = 0; taps < 3; taps++) await press(minus);
    expect(isDisabled(minus)).toBe(true);
    await press(/^Eliminar/);
    expect(lines()).toEqual([]);
    expect(screen.getByText('1')).toBeTruthy();
  });

  test('opens at what the cart has, and the stock ends it', async () => {
    useCartStore.setState({ items: [line({ quantity: 6 })] });
    draw();
    for (let taps = 0; taps < 3; taps++) await press(plus);
    expect(screen.getByText('7')).toBeTruthy();
  });

  test('of a product without stock adds nothing, until there is some', () => {
    const { rerender } = draw();
    rerender(page({ ...rice, price: priceOf(5450, { AvailableQuantity: 0 }) }));
    expect(isDisabled(add)).toBe(true);
    rerender(page());
    expect(isDisabled(add)).toBe(false);
  });

  test('the cart changes before the customer is asked for an address', async () => {
    live(false);
    draw();
    await press(add);
    expect(lines()).toEqual(['1 9001']);
    expect(mockLinkTo).toHaveBeenCalledWith('/geo/address');
  });

  const taken = {
    warrantyPlu: 'W',
    productWarranty: { id: 'W', isWarranty: true, parentItemId: '9001', images: [] },
  };
  const declined = { isWarrantyDeclined: true };
  const drawWith = (choice: Partial<AddToCartButtonProps>, inCart: string[]) => {
    const items = inCart.map((id) =>
      line(id === '9001' ? {} : { id, uniqueId: id, isWarranty: true, parentItemId: 'A' }),
    );
    useCartStore.setState({ items });
    render(
      <>
        <QuantitySelector variant="detailMode" product={rice} />
        <AddToCartButton variant="detailMode" product={rice} {...choice} />
      </>,
    );
  };

  test.each([
    [taken, ['9001', 'W']],
    [declined, ['9001']],
  ])('with %j nothing changes for what the cart has: %j', (choice, inCart) => {
    drawWith(choice, inCart);
    expect(isDisabled(/^Agregado/)).toBe(true);
  });

  test.each<[string, string[], Partial<AddToCartButtonProps>, number, string, string[]]>([
    ['taken with the product', [], taken, 0, 'Agregar', ['1 9001', '1 W']],
    ['declined from the start', [], declined, 0, 'Agregar', ['1 9001']],
    ['taken later', ['9001'], taken, 0, 'Actualizar', ['1 9001', '1 W']],
    ['taken later, for more units', ['9001'], taken, 1, 'Actualizar', ['2 9001', '2 W']],
    ['given back', ['9001', 'W'], declined, 0, 'Actualizar', ['1 9001']],
    ['given back while the units grow', ['9001', 'W'], declined, 1, 'Actualizar', ['2 9001']],
    ['given back with the product', ['9001', 'W'], declined, -1, 'Eliminar', []],
    ['taken in the place of another', ['9001', 'V'], taken, 0, 'Actualizar', ['1 9001', '1 W']],
    ['bought, and unknown to the page', ['9001', 'W'], {}, 1, 'Actualizar', ['2 9001', '2 W']],
  ])('a warranty that is %s', async (_, before, choice, steps, label, after) => {
    drawWith(choice, before);
    if (steps !== 0) await press(steps > 0 ? plus : minus);
    await press(new RegExp(`^${label} Arroz`));
    expect(lines()).toEqual(after);
  });
});

describe('a line of the cart', () => {
  test.each<[string, Partial<CartItem>, boolean, boolean]>([
    ['with one unit', {}, true, false],
    ['with some', { quantity: 2 }, false, false],
    ['with all there is', { quantity: 2, price: { value: 1, AvailableQuantity: 2 } }, false, true],
    ['for nothing', { quantity: 2, isFree: true }, true, true],
    ['of a warranty', { quantity: 2, isWarranty: true }, false, true],
  ])('%s', (_, facts, isLast, isFull) => {
    useCartStore.setState({ items: [line(facts)] });
    render(<QuantitySelector variant="cart" product={line(facts)} />);
    expect([isDisabled(minus), isDisabled(plus)]).toEqual([isLast, isFull]);
  });

  test('goes with its warranty', async () => {
    const warranty = line({ id: 'W', uniqueId: 'W', isWarranty: true, parentItemId: 'A' });
    useCartStore.setState({ items: [line(), warranty, line({ id: 'x', uniqueId: 'x' })] });
    render(<RemoveButton product={line()} />);
    await settle(500);
    // Also when the phone's clock was turned back meanwhile.
    jest.setSystemTime(Date.now() - 20 * 60_000);
    await press(/^Quitar Arroz/);
    expect(lines()).toEqual(['1 x']);
  });

  test('stays when its button has only just come under the finger', async () => {
    const bread = line({ id: 'B', uniqueId: 'B', name: 'Pan' });
    useCartStore.setState({ items: [line(), bread] });
    render(
      <>
        <RemoveButton product={line()} />
        <RemoveButton product={bread} />
      </>,
    );
    await press(/^Quitar Arroz/);
    expect(lines()).toEqual(['1 9001', '1 B']);
    await settle(500);
    await press(/^Quitar Arroz/);
    await press(/^Quitar Pan/);
    expect(lines()).toEqual(['1 B']);
    await settle(500);
    await press(/^Quitar Pan/);
    expect(lines()).toEqual([]);
  });
});
