import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { logAnalyticsEvent } from '@/device/analytics';
import { speak } from '@/device/speech/speak';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { NormalizedProduct } from '@/state/catalog/types';
import type { ListProps } from '@/store/components/common/List/List';

import { ProductList } from './ProductList';
import { ProductListRefactor } from './ProductListRefactor';
import type { ProductListNode } from './types';

let mockRoute: { params: object; path?: string };
let mockMachines: Record<string, object>;
const mockSend = jest.fn();
const mockHooks: Record<string, jest.Mock> = {};

jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    Navigation: { route: () => mockRoute, linkTo: jest.fn() },
    StateMachine: {
      getData: (name: string) => ({ context: mockMachines[name] ?? {} }),
      send: mockSend,
    },
  }),
}));
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: mockHooks }),
}));
jest.mock('@/device/motion', () => ({ prefersLessMotion: () => true, useNativeDriver: false }));
jest.mock('@/device/speech/speak', () => ({ speak: jest.fn() }));
jest.mock('@/device/analytics', () => ({ logAnalyticsEvent: jest.fn() }));
jest.mock('@/state/session/validateSC', () => ({
  validateSC: async () => ({ channel: 5, regionId: 'v2.BOG' }),
}));
const mockLeaveClosedStore = jest.fn(async () => false);
jest.mock('@/state/storeSwitch/useChangeStore', () => ({
  useChangeStore: () => ({ leaveClosedStore: mockLeaveClosedStore }),
}));
jest.mock('@/framework/telemetry/reportError', () => ({ reportError: jest.fn() }));
let mockSearchPath: string;
jest.mock('../SearchInput/SearchInputComponent', () => ({
  SearchInputComponent({ props }: { props: { redirectTo: string } }) {
    mockSearchPath = props.redirectTo;
    return null;
  },
}));
jest.mock('../ProductCard/ProductCard', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    ProductCard: ({ product }: { product: NormalizedProduct }) => (
      <Text testID="card">{`${product.id}${product.isSponsored ? '*' : ''}`}</Text>
    ),
  };
});
jest.mock('@/store/components/common/List/List', () => {
  const { Text, View } = jest.requireActual('react-native');
  /** All rows are near, and the end comes when it is pressed. */
  const List = ({ data, renderItem, ...list }: ListProps<NormalizedProduct>) => (
    <View testID={list.horizontal ? 'row' : 'page'}>
      {list.ListHeaderComponent as ReactElement}
      {data.map((item, index) => (
        <View key={list.keyExtractor!(item, index)}>{renderItem!({ item } as never)}</View>
      ))}
      {data.length === 0 && (list.ListEmptyComponent as ReactElement)}
      {list.ListFooterComponent as ReactElement}
      <Text onPress={list.onEndReached as () => void}>end</Text>
    </View>
  );
  return { List };
});

const layouts = { ProductList, ProductListRefactor };
type Layout = keyof typeof layouts;

const raw = (id: string, AvailableQuantity = 5) => ({
  productId: id,
  productName: id,
  items: [
    {
      itemId: id,
      sellers: [
        {
          sellerId: '1',
          sellerName: 'N',
          commertialOffer: { Price: 990, ListPrice: 990, AvailableQuantity },
        },
      ],
    },
  ],
});
const product = (id: string) => ({ id, name: id, price: { itemId: id, value: 990 }, variants: [] });
/** An answer with a product for each letter. */
const page = (ids: string, recordsFiltered = 9) => ({
  useSearch: { products: [{ recordsFiltered, products: [...ids].map(product) }] },
});

let answers: ((answer: unknown) => Promise<void>)[];
const asked = () => mockHooks.useSearch!.mock.calls.map(([{ input }]) => input);
const cards = () =>
  screen
    .queryAllByTestId('card')
    .map((card) => card.props.children)
    .join('');
const press = (name: string | RegExp) =>
  act(async () => void fireEvent.press(screen.getByText(name)));
const sortBy = async (name: string) => {
  await press('Organizar por');
  await press(name);
};

beforeEach(() => {
  jest.clearAllMocks();
  answers = [];
  mockRoute = { params: { term: 'arroz' }, path: '/plp-search/?term=arroz' };
  mockMachines = { settingsStore: { settings: [{ active: true }, { sc: 5 }] } };
  mockHooks.useSearch = jest.fn(
    () =>
      new Promise((resolve) => {
        answers.push((answer) => act(async () => resolve(answer)));
      }),
  );
  useCmsConfigStore.setState({ context: { topSortActive: { isActive: true } } });
});

const options = [
  { name: 'Menor precio', value: 'OrderByPriceASC' },
  { name: 'Mayor precio', value: 'OrderByPriceDESC' },
];

/** Comes back from a screen that lay over the list. */
let comeBack: () => Promise<void>;

async function open(layout: Layout, props: ProductListNode['props'] = {}) {
  const List = layouts[layout];
  const node = <List props={{ quantityPerPage: 3, orderBy: { options }, plp: true, ...props }} />;
  const addListener = (_event: string, listener: () => void) => {
    comeBack = () => act(async () => listener());
    return () => {};
  };
  const { rerender } = render(node, {
    wrapper: ({ children }) => (
      <NavigationContext value={{ addListener, isFocused: () => true } as never}>
        {children}
      </NavigationContext>
    ),
  });
  await act(async () => {});
  return {
    /** Follows a link to another list, or to the same, on the same screen. */
    async follow(params: object) {
      mockRoute = { params, path: '/plp-search/' };
      rerender(<List props={{ ...node.props.props }} />);
      await act(async () => {});
    },
  };
}

describe.each(Object.keys(layouts) as Layout[])('%s', (layout) => {
  test('late answers for an older order or address never land in the new list', async () => {
    const { follow } = await open(layout);
    await answers[0]!(page('abc'));
    await press('end');
    await sortBy('Menor precio');
    await answers[2]!(page('xyz'));
    await answers[1]!(page('def'));
    expect(cards()).toBe('xyz');

    await press('end');
    await follow({ department: 'libros' });
    expect(cards()).toBe('');
    await answers[4]!(page('lmn'));
    await answers[3]!(page('uvw'));
    expect(cards()).toBe('lmn');
    expect(asked()[4]).toMatchObject({ department: 'libros', from: 0, to: 2 });
  });

  test('searching for the same again loads again, and drawing again does not', async () => {
    const { follow } = await open(layout);
    const { params } = mockRoute;
    await follow(params);
    expect(asked()).toHaveLength(1);
    await follow({ ...params });
    expect(asked()).toHaveLength(2);
  });

  test('what fails says so and can be tried again, and a refusal may pass by itself', async () => {
    await open(layout);
    await answers[0]!({ useSearch: { refused: true } });
    expect(screen.queryByText('Se produjo un error inesperado')).toBeNull();
    await answers[1]!(null);
    expect(screen.queryByText('No encontramos ningún producto')).toBeNull();
    await press('Volver a intentar');
    await answers[2]!(page('abc'));

    await press('end');
    await answers[3]!(null);
    expect(screen.getByText('Se produjo un error inesperado')).toBeVisible();
    await press('Volver a intentar');
    await answers[4]!(page('def'));
    expect(cards()).toBe('abcdef');
    expect(asked().map(({ from }) => from)).toEqual([0, 0, 0, 3, 3]);
  });

  test('a document may name its collection by a number', async () => {
    mockRoute.params = {};
    await open(layout, { collection: 13361 as unknown as string });
    expect(asked()).toEqual([{ collection: '13361', from: 0, to: 2 }]);
  });

  test.each([0, 4])('an answer without products says so, also if it counts %d', async (count) => {
    await open(layout);
    await answers[0]!(page('', count));
    expect(screen.getByText('No encontramos ningún producto')).toBeVisible();
    expect(screen.queryByText(/^Mostrando/)).toBeNull();
    expect(jest.mocked(speak).mock.calls).toEqual([['No encontramos ningún producto']]);
  });

  test('how many products there are is heard once, and not again with each further page', async () => {
    await open(layout);
    await answers[0]!(page('abc'));
    await press('end');
    await answers[1]!(page('def'));
    expect(cards()).toBe('abcdef');
    expect(jest.mocked(speak).mock.calls).toEqual([['Mostrando 9 productos']]);
  });

  test('winners in stock stand on top, no winner stands further down, and each is reported', async () => {
    const events = (mockHooks.useSendAuctionEventsImpressions = jest.fn());
    mockHooks.useCategoryOrSearchAuction = jest.fn(async () => {
      const winners = [...'dz'].map((id) => ({ id, resolvedBidId: `bid ${id}` }));
      return { useCategoryOrSearchAuction: { results: [{ winners }] } };
    });
    mockHooks.useProductsByIdentifier = jest.fn(async () => ({
      useProductsByIdentifier: { productsByIdentifier: [raw('d'), raw('z', 0)] },
    }));
    await open(layout);
    await answers[0]!(page('abz'));
    expect(cards()).toBe('d*ab');
    await press('end');
    await answers[1]!(page('cde'));
    expect(cards()).toBe('d*abce');

    const sent = events.mock.calls.map(([{ impressions }]) => impressions[0]);
    const path = layout === 'ProductList' ? '/arroz' : 'mobile: arroz';
    expect(sent).toMatchObject([
      { resolvedBidId: 'bid d', placement: { path } },
      { resolvedBidId: 'bid z', placement: { path } },
    ]);
  });

  test('an order starts the list over, and the next list has it only in the second layout', async () => {
    const { follow } = await open(layout);
    await answers[0]!(page('abc'));
    await sortBy('Mayor precio');
    await answers[1]!(page('cba'));
    await follow({ department: 'libros' });
    const orderBy = 'OrderByPriceDESC';
    const next = layout === 'ProductList' ? undefined : orderBy;
    expect(asked().map((input) => [input.from, input.orderBy])).toEqual([
      [0, undefined],
      [0, orderBy],
      [0, next],
    ]);
  });

  test('in the express store a search names its channel, and there are no advertisements', async () => {
    mockMachines.settingsStore = { settings: [{ active: false }, { active: true, sc: 5 }] };
    mockHooks.useCategoryOrSearchAuction = jest.fn();
    await open(layout);
    const region = layout === 'ProductList' ? {} : { regionId: 'v2.BOG' };
    expect(asked()).toEqual([{ term: 'arroz', salesChannel: '5', ...region, from: 0, to: 2 }]);
    expect(mockHooks.useCategoryOrSearchAuction).not.toHaveBeenCalled();
  });

  test('a list sells nothing of an express store that has closed', async () => {
    await open(layout);
    expect(mockLeaveClosedStore).toHaveBeenCalled();
  });

  test('nothing is asked of the express store before its settings are known', async () => {
    const sold = (mockHooks.useProductsByIdentifierSC = jest.fn());
    useCmsConfigStore.setState({
      context: { configVrumo: { availableVrumoCMS: true, vrumoButtonText: '' } },
    });
    mockMachines.settingsStore = { settings: [{ active: true }], availableVrumo: true };
    await open(layout);
    await answers[0]!(page('abc'));
    expect(cards()).toBe('abc');
    expect(sold).not.toHaveBeenCalled();
  });
});

test.each([
  ['ProductList', 'row'],
  ['ProductListRefactor', 'page'],
] as const)('%s shows what moves sideways as a %s', async (layout, shape) => {
  await open(layout, { horizontal: true });
  await answers[0]!(page('abc'));
  screen.getByTestId(shape);
  expect(cards()).toBe('abc');
});

test('a search from a sorted list brings one in the same order', async () => {
  await open('ProductListRefactor');
  await answers[0]!(page('abc'));
  expect(mockSearchPath).toBe('/plp-search/?term={term}');
  await sortBy('Mayor precio');
  await answers[1]!(page('cba'));
  expect(mockSearchPath).toBe('/plp-search/?term={term}&orderBy=OrderByPriceDESC');
  screen.unmount();

  mockRoute.params = { term: 'pan', orderBy: 'OrderByPriceDESC' };
  await open('ProductListRefactor');
  expect(asked()[2]).toEqual({ term: 'pan', orderBy: 'OrderByPriceDESC', from: 0, to: 2 });
});

test('a term of the page around the list needs three letters, and takes the place of the address', async () => {
  await open('ProductList', { vrumoTerm: 'pa' });
  expect(screen.getByText('Escribe al menos tres letras para buscar.')).toBeVisible();
  expect(asked()).toEqual([]);
  screen.unmount();

  mockRoute.params = { department: 'libros' };
  await open('ProductList', { vrumoTerm: 'pan' });
  const priceRange = { from: 0, to: 10_000_000 };
  expect(asked()).toEqual([{ term: 'pan', priceRange, from: 0, to: 2 }]);
});

test('a new delivery address is taken up, and so is another store', async () => {
  mockMachines.geoManager = { addAddressForm: { reload: true } };
  await open('ProductList');
  expect(mockSend.mock.calls).toEqual([['geoManager', 'UPDATE-FIRST-GEO', { value: false }]]);
  await answers[0]!(page('abc'));

  mockMachines.geoManager = { addAddressForm: { reload: false } };
  const { follow } = await open('ProductList');
  await answers[1]!(page('abc'));
  await comeBack();
  expect(asked()).toHaveLength(2);
  // Another list has followed this change of the address already.
  mockMachines.geoManager = { addAddressForm: { reload: false, street: 'Calle 5 # 10-20' } };
  await follow(mockRoute.params);
  await comeBack();
  expect(asked()).toHaveLength(3);
  await answers[2]!(page('abc'));

  mockMachines.settingsStore = { settings: [{ active: false }, { active: true }] };
  await follow(mockRoute.params);
  await comeBack();
  expect(asked()[3]).toMatchObject({ salesChannel: '5' });
});

test('who comes back with an address finds the products that they had got to', async () => {
  const { follow } = await open('ProductList');
  await answers[0]!(page('abc'));
  await press('end');
  await answers[1]!(page('def'));
  const move = async (street: string) => {
    mockMachines.geoManager = { addAddressForm: { street } };
    await follow(mockRoute.params);
    await comeBack();
  };
  await move('Calle 5 # 10-20');
  expect(cards()).toBe('abcdef');
  await answers[2]!(page('abdefg'));
  expect(cards()).toBe('abdefg');
  await press('end');
  await answers[3]!(page('hij'));
  expect(asked().map(({ from, to }) => [from, to])).toEqual([
    [0, 2],
    [3, 5],
    [0, 5],
    [6, 8],
  ]);

  // What isn't known to be sold there doesn't stay.
  await move('Calle 80 # 1-2');
  await answers[4]!(null);
  expect(cards()).toBe('');
  expect(screen.getByText('Se produjo un error inesperado')).toBeVisible();
});

test('a list that is open when the express store closes becomes one of the main store', async () => {
  mockMachines.settingsStore = { settings: [{ active: false }, { active: true }] };
  const { follow } = await open('ProductList');
  mockMachines.settingsStore = { settings: [{ active: true }, { active: false }] };
  await follow(mockRoute.params);
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  await answers[1]!(page('xyz'));
  await answers[0]!(page('abc'));
  expect(cards()).toBe('xyz');
});

test('analytics hear once of each list that a link opened', async () => {
  mockMachines.settingsStore = {
    settings: [{ active: true }, { sc: 5 }],
    availableVrumo: true,
  };
  mockHooks.useProductsByIdentifierSC = jest.fn(async () => ({
    useProductsByIdentifierSC: { productsByIdentifier: [{ items: [{ itemId: 'a' }] }] },
  }));
  await open('ProductListRefactor');
  await answers[0]!(page('a', 1));
  const item = { item_id: 'a', item_name: 'a', item_brand: undefined, price: 0.00099 };
  expect(jest.mocked(logAnalyticsEvent).mock.calls).toEqual([
    [
      'view_item_list',
      { item_list_name: 'Product List Page', items: [{ ...item, quantity: undefined }] },
    ],
  ]);

  mockRoute = { params: {} };
  screen.unmount();
  await open('ProductListRefactor');
  await answers[1]!(page('b', 1));
  expect(logAnalyticsEvent).toHaveBeenCalledTimes(1);
});
