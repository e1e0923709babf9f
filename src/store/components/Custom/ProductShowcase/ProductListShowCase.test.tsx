import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { HookInput, OmniHook } from '@/framework/documents';
import { ExtensionProvider } from '@/framework/screens/ExtensionProvider';
import { reportError } from '@/framework/telemetry/reportError';
import { product, seller, sku } from '@/state/catalog/catalogFixtures';
import { NormalizeProduct } from '@/state/catalog/normalizers/NormalizeProduct';
import type { NormalizedProduct } from '@/state/catalog/types';
import { expressHours } from '@/state/store/testing/expressHours';

import type { ProductCardProps } from '../AddToCart/types';
import { ProductListShowCase } from './ProductListShowCase';
import type { ShelfWish } from './types';

const express = [
  { active: false, sc: 1 },
  { active: true, sc: 5 },
];
const main = [
  { active: true, sc: 1 },
  { active: false, sc: 5 },
];
let mockRoute: { name: string; params?: object };
let mockMachines: Record<string, { context: object }>;
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    Navigation: { route: () => mockRoute },
    StateMachine: { getData: (name: string) => mockMachines[name] },
  }),
}));
jest.mock('@/framework/telemetry/reportError', () => ({ reportError: jest.fn() }));
let mockSegment: object | undefined;
jest.mock('@/state/session/validateSC', () => ({
  validateSC: async () => mockSegment ?? Promise.reject(new Error('none')),
}));
/** Cards with their name alone, in a list that mounts all of them. */
jest.mock('../ProductCard/ProductCard', () => ({
  ProductCard: ({ product, besideExpress }: ProductCardProps) => {
    const { Text } = jest.requireActual('react-native');
    const { name, isVrumo } = product as NormalizedProduct;
    return <Text>{name + (isVrumo && besideExpress ? ' (express)' : '')}</Text>;
  },
}));
jest.mock('@/store/components/common/List/List', () => ({
  List: (props: object) => {
    const { FlatList } = jest.requireActual('react-native');
    return <FlatList testID="shelf" initialNumToRender={99} {...props} />;
  },
}));
jest.useFakeTimers();

const goods = (names: string, AvailableQuantity = 7) =>
  [...names].map((name) =>
    product([sku(name, seller({ AvailableQuantity }))], { productId: name, productName: name }),
  );
const page = (names: string, recordsFiltered = names.length) => ({
  useSearch: { products: NormalizeProduct({ recordsFiltered, products: goods(names) }) },
});

const useSearch = jest.fn<ReturnType<OmniHook>, [HookInput?]>();
const useGetMostPopular = jest.fn<ReturnType<OmniHook>, [HookInput?]>();
const useProductsByIdentifier = jest.fn<ReturnType<OmniHook>, [HookInput?]>();
const useProductsByIdentifierSC = jest.fn<ReturnType<OmniHook>, [HookInput?]>();
const setIsEmptyProducts = jest.fn();
const hooks = {
  useSearch,
  useGetMostPopular,
  useProductsByIdentifier,
  useProductsByIdentifierSC,
};

const pass = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
async function open(wish: ShelfWish = {}) {
  const { unmount } = render(
    <ExtensionProvider data={{ hooks }}>
      <ProductListShowCase {...wish} setIsEmptyProducts={setIsEmptyProducts} />
    </ExtensionProvider>,
  );
  await pass();
  return unmount;
}
const shown = () => screen.queryAllByText(/^\w( \(express\))?$/).map(({ props }) => props.children);
const asked = () => useSearch.mock.calls.map(([call]) => call?.input);
const reported = () =>
  jest
    .mocked(reportError)
    .mock.calls.filter(([{ segment }]) => segment === 'DATA_ERRORS')
    .map(([{ tipo }]) => tipo);

const recommend = (ids: string) => ({
  useGetMostPopular: { recommendations: { productList: [...ids] } },
});
const found = (names: string) => ({
  useProductsByIdentifier: { productsByIdentifier: goods(names) },
});

/** Each test has a customer of its own: the app remembers what it has shown to one. */
let customers = 0;

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  for (const hook of Object.values(hooks)) hook.mockReset().mockResolvedValue(null);
  mockRoute = { name: 'categories' };
  mockMachines = {
    authentication: { context: { user: { id: 'u1', email: `ana${++customers}@example.co` } } },
    settingsStore: { context: { settings: main, availableVrumo: false } },
    geoManager: { context: { addAddressForm: { postalCode: '', geoCoordinates: [] } } },
  };
});

describe('a search that fails', () => {
  test('is tried again, and nobody sees it', async () => {
    useSearch.mockResolvedValueOnce(null).mockResolvedValue(page('abc'));
    await open();
    expect(console.warn).toHaveBeenCalledWith('Error loading shelf 1, retrying...');
    expect(screen.getByRole('progressbar')).toBeVisible();
    await pass(999);
    expect(useSearch).toHaveBeenCalledTimes(1);
    await pass(1);
    expect(shown()).toEqual(['a', 'b', 'c']);
    expect(reported()).toEqual(['DATA_FETCH_ERROR']);
  });

  test('reads as such after four attempts, never as an empty shelf', async () => {
    await open();
    await pass(10_000);
    expect(useSearch).toHaveBeenCalledTimes(4);
    expect(screen.getByText('No pudimos cargar estos productos.')).toBeVisible();
    expect(setIsEmptyProducts).not.toHaveBeenCalled();

    useSearch.mockResolvedValue(page('abc'));
    fireEvent.press(screen.getByRole('button', { name: 'Volver a intentar' }));
    await pass();
    expect(shown()).toEqual(['a', 'b', 'c']);
  });

  test('is not tried again once the shelf has gone', async () => {
    const unmount = await open();
    unmount();
    await pass(10_000);
    expect(useSearch).toHaveBeenCalledTimes(1);
  });
});

test('few products are shown at once, and searched again', async () => {
  useSearch.mockResolvedValue(page('ab'));
  await open();
  expect(shown()).toEqual(['a', 'b']);
  await pass(10_000);
  expect(useSearch).toHaveBeenCalledTimes(4);
  expect(reported()).toEqual(Array(4).fill('LOW_PRODUCT_COUNT'));
  expect(shown()).toEqual(['a', 'b']);
});

test('a shelf without products hides itself at once', async () => {
  useSearch.mockResolvedValue(page(''));
  await open();
  await pass(10_000);
  expect(setIsEmptyProducts.mock.calls).toEqual([[true]]);
  expect(useSearch).toHaveBeenCalledTimes(1);
  expect(reported()).toEqual(['NO_PRODUCTS_FOUND']);
});

test('grows while it is scrolled, also past a failure', async () => {
  useSearch
    .mockResolvedValueOnce(page('abcdefghi', 12))
    .mockResolvedValueOnce(null)
    .mockResolvedValue(page('jkl', 12));
  await open();
  const scrollOn = () => fireEvent(screen.getByTestId('shelf'), 'endReached');
  scrollOn();
  scrollOn();
  await pass();
  scrollOn();
  await pass(1000);
  expect(shown().join('')).toBe('abcdefghijkl');
  scrollOn();
  await pass(10_000);
  expect(asked()).toEqual([
    { from: 0, to: 8 },
    { from: 9, to: 17 },
    { from: 9, to: 17 },
  ]);
});

test('what the shelf leaves open, its screen says', async () => {
  mockRoute.params = { department: 'hogar', category: 'cocina', term: 'olla', collection: '9' };
  useSearch.mockResolvedValue(page('abc'));
  await open({ department: 'moda', brand: 'hilazo', collection: '13361,Precios rojos' });
  const { term, category } = mockRoute.params as Record<string, string>;
  expect(asked()).toEqual([
    { department: 'moda', category, brand: 'hilazo', collection: '13361', term, from: 0, to: 8 },
  ]);
});

describe('the express store', () => {
  beforeEach(() => {
    mockSegment = { regionId: 'v2.A' };
    useSearch.mockResolvedValue(page('abc'));
  });

  test('has products before the platform has said where the customer is', async () => {
    mockMachines.settingsStore = { context: { settings: express } };
    mockSegment = undefined;
    await open();
    expect(shown()).toEqual(['a', 'b', 'c']);
  });

  test('searches its own channel and region, for the most popular products too', async () => {
    mockMachines.settingsStore = { context: { settings: express, availableVrumo: true } };
    await open({ isMostPopular: true });
    expect(asked()).toEqual([{ from: 0, to: 8, salesChannel: '5', regionId: 'v2.A' }]);
    expect(useGetMostPopular).not.toHaveBeenCalled();
    expect(useProductsByIdentifierSC).not.toHaveBeenCalled();
  });

  test('marks in the main store what it sells too, once it is open', async () => {
    mockMachines.settingsStore = { context: { settings: main, availableVrumo: true } };
    mockMachines.geoManager = { context: { addAddressForm: { postalCode: '11001' } } };
    mockRoute = { name: 'home' };
    useCmsConfigStore.setState({ context: expressHours('07:00', '21:00') });
    jest.setSystemTime(new Date(2026, 0, 2, 6, 59, 58));
    useProductsByIdentifierSC.mockResolvedValue({
      useProductsByIdentifierSC: { productsByIdentifier: [{ items: [{ itemId: 'b' }] }] },
    });
    await open();
    expect(useProductsByIdentifierSC.mock.calls[0]![0]?.input).toEqual({
      values: ['a', 'b', 'c'],
      sc: '5',
    });
    expect(shown()).toEqual(['a', 'b', 'c']);
    // The home loads its shelves again.
    await pass(4000);
    expect(shown()).toEqual(['a', 'b (express)', 'c']);
  });
});

describe('the home', () => {
  beforeEach(() => {
    mockRoute = { name: 'home' };
    mockMachines.geoManager = { context: { addAddressForm: { postalCode: '11001' } } };
  });

  test('loads its shelves again after four seconds, and keeps the products until then', async () => {
    let answer = (_: object) => {};
    useSearch
      .mockResolvedValueOnce(page('abc'))
      .mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    await open();
    await pass(3999);
    expect(useSearch).toHaveBeenCalledTimes(1);
    await pass(1);
    expect(useSearch).toHaveBeenCalledTimes(2);
    expect(shown()).toEqual(['a', 'b', 'c']);
    await act(async () => answer(page('xyz')));
    expect(shown()).toEqual(['x', 'y', 'z']);
  });

  test('waits for a slow answer before it loads them again', async () => {
    let answer = (_: object) => {};
    useSearch
      .mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
      .mockResolvedValue(page('xyz'));
    await open();
    await pass(5000);
    await act(async () => answer(page('abc')));
    expect(shown()).toEqual(['a', 'b', 'c']);
    await pass(3000);
    expect(shown()).toEqual(['x', 'y', 'z']);
  });

  test('leaves the most popular products in their places, as they are sold by then', async () => {
    useGetMostPopular.mockResolvedValueOnce(recommend('abcdefghij'));
    useProductsByIdentifier.mockResolvedValueOnce(found('abcdefghij'));
    await open({ isMostPopular: true });
    await pass(4000);
    expect(useProductsByIdentifier).toHaveBeenCalledTimes(2);
    expect(shown().join('')).toBe('abcdefghij');

    // The second request got lost. When it is repeated, one of the products is sold out.
    useGetMostPopular.mockResolvedValueOnce(recommend('zy'));
    useProductsByIdentifier
      .mockResolvedValueOnce(found('jihgfedca'))
      .mockResolvedValueOnce(found('zy'));
    await pass(1000);
    expect(shown().join('')).toBe('abcdefghijz');
    expect(useSearch).not.toHaveBeenCalled();
  });

  test('leaves the place of who has scrolled on', async () => {
    useSearch.mockResolvedValueOnce(page('abcdefghi', 12)).mockResolvedValueOnce(page('jkl', 12));
    await open();
    fireEvent(screen.getByTestId('shelf'), 'endReached');
    await pass();
    await pass(10_000);
    expect(shown()).toHaveLength(12);
    expect(useSearch).toHaveBeenCalledTimes(2);
  });
});

test.each(['home', 'home_vrumo'])(
  'the shelves of "%s" follow an address to the other shops of a city, also for who has scrolled on',
  async (name) => {
    mockRoute = { name };
    const goTo = (geoCoordinates: string) => {
      const addAddressForm = { postalCode: '11001', geoCoordinates };
      mockMachines.geoManager = { context: { addAddressForm } };
    };
    goTo('-74.1,4.6');
    useSearch.mockResolvedValueOnce(page('abcdefghi', 12)).mockResolvedValueOnce(page('jkl', 12));
    await open();
    fireEvent(screen.getByTestId('shelf'), 'endReached');
    await pass(10_000);
    useSearch.mockResolvedValue(page('xyz'));
    goTo('-74.1,4.7');
    screen.rerender(
      <ExtensionProvider data={{ hooks }}>
        <ProductListShowCase setIsEmptyProducts={setIsEmptyProducts} />
      </ExtensionProvider>,
    );
    await pass(4000);
    expect(shown()).toEqual(['x', 'y', 'z']);
    expect(asked().at(-1)).toMatchObject({ from: 0, to: 11 });
  },
);

describe('the most popular products', () => {
  test('come from two answers at the most, each that can be bought once', async () => {
    useGetMostPopular.mockResolvedValueOnce(recommend('zabcdef'));
    useGetMostPopular.mockResolvedValue(recommend('fghijklm'));
    useProductsByIdentifier
      .mockResolvedValueOnce({
        // The number of "q" is that of a SKU of another product.
        useProductsByIdentifier: { productsByIdentifier: [...goods('z', 0), ...goods('qabcdef')] },
      })
      .mockResolvedValue(found('fghijklm'));
    await open({ isMostPopular: true });
    expect(shown().join('')).toBe('abcdefghij');
    expect(useSearch).not.toHaveBeenCalled();
    expect(useGetMostPopular).toHaveBeenCalledTimes(2);
  });

  test('show while more are asked for, which stand behind them', async () => {
    let answer = (_: object) => {};
    useGetMostPopular
      .mockResolvedValueOnce(recommend('abc'))
      .mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    useProductsByIdentifier.mockResolvedValueOnce(found('abc')).mockResolvedValueOnce(found('xcy'));
    await open({ isMostPopular: true });
    expect(shown()).toEqual(['a', 'b', 'c']);
    await act(async () => answer(recommend('xcy')));
    expect(shown()).toEqual(['a', 'b', 'c', 'x', 'y']);
  });

  test('stand at once where the screen begins anew, and others behind them when it is scrolled', async () => {
    useGetMostPopular.mockResolvedValueOnce(recommend('abcdefghij'));
    useProductsByIdentifier.mockResolvedValueOnce(found('abcdefghij'));
    const leave = await open({ isMostPopular: true });
    leave();
    let answer = (_: object) => {};
    useProductsByIdentifier.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    await open({ isMostPopular: true });
    expect(shown().join('')).toBe('abcdefghij');
    await act(async () => answer(found('jihgfedcba')));
    expect(shown().join('')).toBe('abcdefghij');

    useGetMostPopular.mockResolvedValue(recommend('xay'));
    useProductsByIdentifier.mockResolvedValue(found('xay'));
    fireEvent(screen.getByTestId('shelf'), 'endReached');
    await pass();
    expect(shown().join('')).toBe('abcdefghijxy');
  });

  test('are those of the search when there are none', async () => {
    useSearch.mockResolvedValue(page('abc'));
    await open({ isMostPopular: true });
    expect(shown()).toEqual(['a', 'b', 'c']);
    expect(reported()).toEqual(['EMPTY_RESPONSE']);
  });

  test('leave the shelf open when there is nothing at all', async () => {
    useGetMostPopular.mockResolvedValue(recommend(''));
    useSearch.mockResolvedValue(page(''));
    await open({ isMostPopular: true });
    await pass(10_000);
    expect(screen.getByText('Aún no hay productos aquí.')).toBeVisible();
    expect(setIsEmptyProducts).not.toHaveBeenCalled();
  });

  const whole = { category_l2: 'Not Available', category_l3: 'Not Available', filter_level: 'L1' };
  test.each([
    [
      { category_l1: 'medicamentos', analyticsTag: 'megamenu MostPopular' },
      { ...whole, category_l1: 'Medicamentos' },
    ],
    [
      { category_l1: 'Home-Principal', analyticsTag: 'megamenu MostPopular' },
      { ...whole, category_l1: 'No matching case found' },
    ],
    [
      { category_l1: 'Home-Principal', analyticsTag: 'Most Popular Product' },
      { ...whole, category_l1: 'Home-Principal' },
    ],
    [
      { category: 'Licores', category_l1: 'supermercado' },
      {
        category_l1: 'supermercado',
        category_l2: 'Licores',
        category_l3: 'Aperitivos',
        filter_level: 'L2',
      },
    ],
  ])('of %j are asked for as %j', async (wish, levels) => {
    await open({ ...wish, isMostPopular: true });
    expect(useGetMostPopular.mock.calls[0]![0]).toMatchObject({ userId: 'u1', ...levels });
  });
});
