/*
 * Renders the upselling and the cross-selling shelf on one screen and checks what they ask, show
 * and report. The shopper's data, navigation, measuring and cards are faked, while the shelf's own
 * logic runs for real. A test sets the answers and the shared mock variables first, then calls
 * open, which renders and lets time pass; cards and titles read the screen. After a change during
 * a test, look has to run again before anything is read.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { logAttributionEvent } from '@/device/attribution';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { HookInput, OmniHook } from '@/framework/documents';
import { ExtensionProvider } from '@/framework/screens/ExtensionProvider';
import { product, seller, sku } from '@/state/catalog/catalogFixtures';
import { useShopChanges } from '@/state/store/useShopChanges';
import { shippedContent } from '@/state/machines/cmsManager/content/shippedContent';

import { ProductPersonalizeCrosselling } from './ProductPersonalizeCrosselling';
import { ProductPersonalizeUpselling } from './ProductPersonalizeUpselling';

const { configUpselling, configCrosselling } = shippedContent;
/**
 * Read anew at each getData call, so a test can swap an entry while the shelves are up. The mock
 * prefix is needed: Jest lifts jest.mock above this line and lets a factory refer to outer
 * variables only under such names.
 */
const mockMachines: Record<string, object> = {
  authentication: { context: { user: { id: 'u1' } } },
  geoManager: { context: { addAddressForm: { postalCode: '11001', geoCoordinates: '-74,4' } } },
};
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({ StateMachine: { getData: (name: string) => mockMachines[name] } }),
}));
jest.mock('@/framework/navigation/useWhileSeen', () => ({
  useWhileSeen: (value: unknown) => value,
}));
jest.mock('@/device/attribution', () => ({ logAttributionEvent: jest.fn(async () => 'ok') }));
/**
 * The y that measure reports for a shelf: 0 puts it in sight, 5000 far below the screen. It is
 * read at each measuring, so it has to be set before open.
 */
let mockPlace = 0;
jest.mock('@/store/components/common/InView/measure', () => ({
  measure: async () => ({ x: 0, y: mockPlace, width: 360, height: 100 }),
}));
// One text takes the place of the cards, such as 'AB modelo1 pdp' for the products A and B. The
// template makes it a single child, which cards can compare as a string.
jest.mock('./ShelfCards', () => ({
  ShelfCards({ products, ...props }: { products: { name: string }[]; analyticsTagAdd: string }) {
    const { Text } = jest.requireActual('react-native');
    const names = products.map(({ name }) => name).join('');
    return <Text testID="cards">{`${names} ${props.analyticsTagAdd}`}</Text>;
  },
}));
jest.useFakeTimers();

const useAlsoViewedUpsell = jest.fn<ReturnType<OmniHook>, [HookInput?]>();
const useCrossellingProducts = jest.fn<ReturnType<OmniHook>, [HookInput?]>();
const useProductPersonalizeById = jest.fn<ReturnType<OmniHook>, [HookInput?]>();
const hooks = { useAlsoViewedUpsell, useCrossellingProducts, useProductPersonalizeById };

/**
 * Takes one letter for each product id, so 'AB' recommends A and B in that order. The same answer
 * stands under both hook names and so serves either shelf.
 */
const recommend = (ids: string) => {
  const answer = { recommendations: { productList: [...ids] }, copyGenAI: 'Otros vieron' };
  return { useAlsoViewedUpsell: answer, useCrossellingProducts: answer };
};

const names = ['/Supermercado/Bebidas/Jugos/', '/Supermercado/Bebidas/', '/Supermercado/'];
const open = async (itemId = '9', categories = names) => {
  const props = { itemId, categories, style: 'page' };
  const shelves = () => (
    <ExtensionProvider data={{ hooks }}>
      <ProductPersonalizeUpselling {...props} />
      <ProductPersonalizeCrosselling {...props} />
    </ExtensionProvider>
  );
  const { rerender } = render(shelves());
  await look();
  return { drawAgain: () => rerender(shelves()) };
};
/**
 * The async advance lets promises settle between timers, and act has React apply the updates that
 * follow.
 */
const look = () => act(() => jest.advanceTimersByTimeAsync(300));
const cards = () => screen.queryAllByTestId('cards').map(({ props }) => props.children);
const titles = () => screen.queryAllByRole('header').map(({ props }) => props.children);

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  useCmsConfigStore.setState({ context: { configUpselling, configCrosselling } });
  mockPlace = 0;
  // mockReset also drops one-time answers that an earlier test left unused, which clearAllMocks
  // would keep.
  useAlsoViewedUpsell.mockReset().mockResolvedValue(recommend('AB'));
  useCrossellingProducts.mockReset().mockResolvedValue(recommend('C'));
  // Gives back a product for each id asked, named like the id, so the names on the cards show
  // which ids came through and in what order.
  useProductPersonalizeById.mockReset().mockImplementation(async ({ input } = {}) => ({
    useProductPersonalizeById: {
      productsByIdentifier: (input as { values: string[] }).values.map((name) =>
        product([sku(name, seller())], { productId: name, productName: name }),
      ),
    },
  }));
});

test('each shelf shows its products under its own title, and reports once that it was seen', async () => {
  await open();
  await look();
  expect(titles()).toEqual(['Otros vieron', 'Complementa tu elección']);
  expect(cards()).toEqual(['AB modelo1 pdp', 'C cross selling']);
  // Compares the whole list of calls, so a second report after the extra look would fail here.
  expect(jest.mocked(logAttributionEvent).mock.calls).toEqual([
    ['af_modelo1_pdp_view_v3', {}],
    ['af_cross_selling_view_v3', {}],
  ]);
});

const none = 'Not Available';
// The deepest path wins wherever it stands: of '/hogar' and '/hogar/cocina' the second gives hogar
// and cocina, and the third level, which it lacks, becomes 'Not Available'.
test.each([
  ['a card', names, ['Supermercado', 'Bebidas', 'Jugos']],
  ['a loaded product', ['/hogar', '/hogar/cocina'], ['hogar', 'cocina', none]],
  ['nobody', [], [none, none, none]],
])('asks with the categories as %s knows them', async (_, categories, levels) => {
  await open('9', categories);
  const [category_l1, category_l2, category_l3] = levels;
  for (const ask of [useAlsoViewedUpsell, useCrossellingProducts]) {
    expect(ask).toHaveBeenCalledWith({
      userId: 'u1',
      itemId: '9',
      category_l1,
      category_l2,
      category_l3,
      postalCode: '11001',
      geoCoordinates: '-74,4',
      hooks,
    });
  }
});

test('what the content team has switched off asks for nothing, and what it left open is as usual', async () => {
  const context = {
    configUpselling: { ...configUpselling, showUpsellingShowCase: false },
    configCrosselling: { showCrossellingShowCase: true, analyticsTag: '' },
  };
  useCmsConfigStore.setState({ context: context as object });
  await open();
  expect(useAlsoViewedUpsell).not.toHaveBeenCalled();
  expect(titles()).toEqual([]);
  expect(cards()).toEqual(['C cross selling']);
});

test('asks for nothing before the shelf is near, or without a product', async () => {
  mockPlace = 5000;
  await open();
  // In sight again, so that in the second render only the missing product can hold the request
  // back.
  mockPlace = 0;
  await open('');
  expect(useAlsoViewedUpsell).not.toHaveBeenCalled();
});

test('no title stands over nothing', async () => {
  useAlsoViewedUpsell.mockResolvedValue(recommend(''));
  useCrossellingProducts.mockResolvedValue(recommend(''));
  await open();
  expect(titles()).toEqual([]);
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('a failure is told as such, and another try brings the products', async () => {
  // Only the first ask gets null; the retry falls back on the answer set in beforeEach.
  useAlsoViewedUpsell.mockResolvedValueOnce(null);
  await open();
  expect(cards()).toEqual(['C cross selling']);
  fireEvent.press(screen.getByRole('button', { name: 'Volver a intentar' }));
  await look();
  expect(cards()).toEqual(['AB modelo1 pdp', 'C cross selling']);
});

test('a failure after the first answer leaves the products of that', async () => {
  useAlsoViewedUpsell.mockResolvedValueOnce(recommend('AB')).mockResolvedValueOnce(null);
  await open();
  expect(cards()[0]).toBe('AB modelo1 pdp');
});

test('other shops, and another address, have other products recommended', async () => {
  const { drawAgain } = await open();
  useAlsoViewedUpsell.mockResolvedValue(recommend('D'));
  act(() => useShopChanges.setState((count) => count + 1, true));
  await look();
  expect(cards()[0]).toBe('D modelo1 pdp');
  useAlsoViewedUpsell.mockResolvedValue(recommend('E'));
  mockMachines.geoManager = { context: { addAddressForm: { geoCoordinates: '-75,6' } } };
  // getData is a plain lookup here and tells nobody of the new address, so the shelves have to
  // render again to read it.
  drawAgain();
  await look();
  expect(cards()[0]).toBe('E modelo1 pdp');
});
