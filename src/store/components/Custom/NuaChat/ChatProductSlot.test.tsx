/*
 * Tests the products under a message, with stubbed hooks for the list and for a single product,
 * and the real cart store. `Chat` keeps the choices as the conversation does. `open` renders it,
 * waits, and hands back the unmounting, with which the tests play a row that is scrolled away.
 * Products and their count outlive the row, so they are forgotten before each test. Renewal is
 * replaced by a set of readers that a test runs by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import type { HookInput, OmniHook } from '@/framework/documents';
import { logAttributionEvent } from '@/device/attribution';
import { linkTo } from '@/framework/navigation/linkTo';
import { ExtensionProvider } from '@/framework/screens/ExtensionProvider';
import { useCartStore } from '@/state/cart/useCartStore';
import { product, seller, sku } from '@/state/catalog/catalogFixtures';
import type { CatalogProduct } from '@/state/catalog/types';
import { forgetSuggestions } from '@/state/chat/chatMemory';
import { productWith } from '@/state/product/productFixtures';
import type { SkuSelection } from '@/state/product/skuChoice';

import { ChatProductSlot } from './ChatProductSlot';

jest.mock('@/device/attribution', () => ({ logAttributionEvent: jest.fn(async () => 'ok') }));
jest.mock('@/framework/navigation/linkTo', () => ({ linkTo: jest.fn() }));
/**
 * One object that is changed in place, so a test can move the customer to another city between two
 * openings.
 */
const mockAddress = { city: 'Bogotá' };
const mockCommons = {
  Navigation: { route: () => ({ name: 'home' }) },
  StateMachine: {
    send: jest.fn(),
    getData: (name: string) =>
      name === 'geoManager' ? { context: { addAddressForm: mockAddress } } : undefined,
  },
};
jest.mock('@/framework/commerce/useCommons', () => ({ useCommons: () => mockCommons }));
// The test renderer lays nothing out, so a fixed size stands for the measured one.
jest.mock('@/store/components/common/InView/measure', () => ({
  measure: async () => ({ x: 0, y: 0, width: 360, height: 100 }),
}));
/** What happens when the customer comes back after a long time. */
const mockRenewals = new Set<() => Promise<(() => void) | undefined>>();
jest.mock('@/framework/navigation/useRenewal', () => ({
  useRenewal(read: () => Promise<undefined>, isNear = true) {
    // The factory is lifted above the imports, so React is fetched inside it.
    const { useEffect } = jest.requireActual('react');
    // Without a dependency list it runs after each render, so the set holds the newest reader, and
    // the cleanup takes out the one before.
    useEffect(() => {
      if (isNear) mockRenewals.add(read);
      return () => mockRenewals.delete(read);
    });
  },
}));
jest.useFakeTimers();

/**
 * There is no small one in red. The test of the choices needs that gap.
 */
const shirtSkus = {
  small: { values: ['S', 'Azul'], stock: 3 },
  large: { values: ['L', 'Azul'], stock: 2, sellers: [seller({ Price: 700 })] },
  red: { values: ['L', 'Rojo'], stock: 2 },
};
const shirt = productWith(['Talla', 'Color'], shirtSkus);
/**
 * The list names its fields and values in another shape than the product's page, so the same
 * specifications are rewritten here.
 */
const listedShirt: CatalogProduct = product(shirt.items, {
  productId: 'camiseta',
  productName: 'Camiseta',
  link: '/camiseta/p',
  skuSpecifications: shirt.skuSpecifications.map(({ displayName, values }) => ({
    field: { name: displayName },
    values: values.map(({ label }) => ({ name: label })),
  })),
});
/**
 * An empty list of specifications means that there is nothing to choose, so `useProduct` isn't
 * called for these. A missing list, as in a later test, does lead to a request.
 */
const listed = (id: string, stock = 7) =>
  product([sku(id, seller({ AvailableQuantity: stock }))], {
    productId: id,
    productName: `Arroz ${id}`,
    link: `/arroz-${id}/p`,
    skuSpecifications: [],
  });

const useProductPersonalizeById = jest.fn<ReturnType<OmniHook>, [HookInput?]>();
const useProduct = jest.fn<ReturnType<OmniHook>, [HookInput?]>();
const data = { hooks: { useProductPersonalizeById, useProduct } };
/**
 * Gives the same products whatever ids are asked for, so a test can get twelve for a message that
 * names fewer.
 */
const answerWith = (...productsByIdentifier: CatalogProduct[]) =>
  useProductPersonalizeById.mockResolvedValue({
    useProductPersonalizeById: { productsByIdentifier },
  });

const proceed = jest.fn();
const openDetail = jest.fn();
function Chat({ messageKey = 'said-1' }) {
  const [selectedSku, setSelectedSku] = useState<Record<string, SkuSelection>>({});
  return (
    <ExtensionProvider data={data}>
      <ChatProductSlot
        messageKey={messageKey}
        productIds={['1', '2', '']}
        selectedSku={selectedSku}
        onChangeSku={(slug, choices) => setSelectedSku({ ...selectedSku, [slug]: choices })}
        onOpenProductDetail={openDetail}
        onProceedToCheckout={proceed}
      />
    </ExtensionProvider>
  );
}
const wait = () => act(() => jest.advanceTimersByTimeAsync(300));
/**
 * Unmounting drops the component's own state. What a second `open` still shows must therefore have
 * been kept outside it.
 */
const open = async (messageKey?: string) => {
  const { unmount } = render(<Chat messageKey={messageKey} />);
  await wait();
  return unmount;
};
const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
};
/**
 * Counts by the pictures' names, so the shirt is never among them.
 */
const cards = () => screen.queryAllByRole('img', { name: /^Arroz/ }).length;

beforeEach(() => {
  // Clears the calls but keeps the implementations. A reset would also take the 'ok' from the
  // attribution mock.
  jest.clearAllMocks();
  forgetSuggestions();
  mockAddress.city = 'Bogotá';
  useCartStore.setState({ orderFormId: 'c1', items: [], queuedItems: [], tempQuantity: {} });
  useProduct.mockResolvedValue({ useProduct: { product: [shirt] } });
});

test('products come five at a time, and are asked for once for each message and place to deliver to', async () => {
  const ids = Array.from({ length: 12 }, (_, index) => String(index));
  // Thirteen are listed and the first is sold out, which leaves twelve: 5 at first, then 10, then
  // 12, when the button goes.
  answerWith(listed('agotado', 0), ...ids.map((id) => listed(id)));
  const scrollAway = await open();
  expect(cards()).toBe(5);
  await press('Cargar más');
  scrollAway();

  const scrollAwayAgain = await open();
  // The ten from before the scrolling are there at once, without a second request.
  expect(cards()).toBe(10);
  await press('Cargar más');
  expect(cards()).toBe(12);
  expect(screen.queryByText('Cargar más')).toBeNull();
  expect(useProductPersonalizeById).toHaveBeenCalledTimes(1);
  // Of the three ids that `Chat` passes, the last isn't asked for.
  expect(useProductPersonalizeById.mock.lastCall?.[0]?.input).toEqual({ values: ['1', '2'] });
  expect(useProduct).not.toHaveBeenCalled();
  scrollAwayAgain();

  // Another message has its own request and begins at five again.
  const scrollOn = await open('said-9');
  expect(useProductPersonalizeById).toHaveBeenCalledTimes(2);
  expect(cards()).toBe(5);
  scrollOn();

  // The message is 'said-1' again, so the new request is due to the city alone.
  mockAddress.city = 'Cali';
  await open();
  expect(useProductPersonalizeById).toHaveBeenCalledTimes(3);
});

test('a failure can be tried again, and what is sold out is said to be', async () => {
  // Null for one call is a failure with a retry. A list whose products have no stock is a valid
  // answer and gets its own words.
  useProductPersonalizeById.mockResolvedValueOnce(null);
  await open();
  expect(screen.getByText('No pudimos cargar los productos')).toBeTruthy();
  answerWith(listed('1', 0));
  await press('Volver a intentar');
  expect(screen.getByText('Estos productos están agotados.')).toBeTruthy();
});

test('in a conversation that was left for long they are read again, and stay until that has worked', async () => {
  answerWith(listed('1'), listed('2'));
  await open();
  const comeBack = async () => {
    // The readers run first and change nothing yet. Each may return a function that shows its
    // result, and these are then called together in one `act`.
    const shows = await Promise.all([...mockRenewals].map((read) => read()));
    act(() => shows.forEach((show) => show?.()));
  };
  useProductPersonalizeById.mockResolvedValueOnce(null);
  await comeBack();
  // The failed reading left both cards as they were. After the next one the first product has no
  // stock, and one card remains.
  expect(cards()).toBe(2);
  answerWith(listed('1', 0), listed('2'));
  await comeBack();
  expect(cards()).toBe(1);
  expect(useProduct).not.toHaveBeenCalled();
});

test('a card is priced, sold and opened as the SKU that was chosen on it', async () => {
  answerWith(listedShirt);
  await open();
  const choose = async (name: string) => {
    fireEvent.press(screen.getByRole('radio', { name }));
    await wait();
  };
  // Only the size is pressed, and the card becomes 'large', in blue: the colour was already
  // chosen.
  await choose('L');
  expect(screen.getByText('$ 700')).toBeTruthy();
  await press('Más info de Camiseta');
  expect(openDetail).toHaveBeenCalledWith(
    expect.objectContaining({ id: 'large', slug: '/camiseta/p' }),
    'said-1',
  );
  await press('Agregar Camiseta');
  expect(useCartStore.getState().items).toMatchObject([{ id: 'large', quantity: 1 }]);

  await choose('Rojo');
  // Rojo leads from 'large' to 'red', and S then to a pair that no SKU has. The card says it is
  // sold out and can't be added.
  await choose('S');
  expect(screen.getByText('Agotado')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Agregar Camiseta' })).toBeNull();
  expect(mockCommons.StateMachine.send).toHaveBeenLastCalledWith('cartManager', 'EDIT-VARIANT', {
    product: shirt,
  });
  await press('Más info de Camiseta');
  const [, values] = jest.mocked(logAttributionEvent).mock.lastCall!;
  // Though no SKU matches S in red, the event still names one: 'small', the first that was listed.
  expect(values).toMatchObject({ af_content_id: 'small', product_price: '' });
});

// The columns are the title, the listed specifications, the weights that exist, and how often the
// product itself is read. One listed value makes one chip with 0 requests. With no specifications
// 1 request is needed to find both weights.
test.each([
  [
    'is one thing alone, without asking',
    [{ field: { name: 'Peso' }, values: [{ name: 'Libra' }] }],
    ['Libra'],
    0,
  ],
  ['is missing in the list', undefined, ['Libra', 'Kilo'], 1],
])(
  'a card shows what there is to choose also where that %s',
  async (_, skuSpecifications, weights, requests) => {
    const skus = weights.map((weight) => [weight, { values: [weight], stock: 1 }]);
    const rice = productWith(['Peso'], Object.fromEntries(skus));
    useProduct.mockResolvedValue({ useProduct: { product: [rice] } });
    answerWith({ ...listed('1'), items: rice.items, skuSpecifications });
    await open();
    const chips = screen.getAllByRole('radio');
    expect(chips.map((chip) => chip.props.accessibilityLabel)).toEqual(weights);
    // The first weight is chosen beforehand, without a press.
    expect(chips[0]!.props.accessibilityState.checked).toBe(true);
    expect(useProduct).toHaveBeenCalledTimes(requests);
  },
);

test('a product that has no page of its own is sold as it is listed', async () => {
  // Without a link there is no page to read the choices from, so no chips are drawn, but the sale
  // and the details remain.
  answerWith({ ...listedShirt, link: undefined });
  await open();
  expect(screen.getByRole('button', { name: 'Agregar Camiseta' })).toBeTruthy();
  expect(screen.queryAllByRole('radio')).toEqual([]);
  expect(screen.getByText('Más info')).toBeTruthy();
});

test('who has something in the cart can go there, once the chat is closed', async () => {
  answerWith(listed('1'));
  await open();
  expect(screen.queryByText('Ir a pagar')).toBeNull();
  await press('Agregar Arroz 1');
  await press('Ir a pagar');
  // Jest numbers the calls of all mocks in one sequence, so the lower number proves that the chat
  // was told before the navigation began.
  expect(proceed.mock.invocationCallOrder[0]).toBeLessThan(
    jest.mocked(linkTo).mock.invocationCallOrder[0]!,
  );
  expect(linkTo).toHaveBeenCalledWith('/cart/customer');
});
