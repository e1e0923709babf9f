import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { logAttributionEvent } from '@/device/attribution';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { createLinking } from '@/framework/navigation/createLinking';
import { linkTo, navigation } from '@/framework/navigation/linkTo';
import type { CartItem } from '@/state/cart/types';
import { useCartStore } from '@/state/cart/useCartStore';
import { priceOf, rice } from '@/state/catalog/cardFixtures';
import type { NormalizedProduct, ProductPrice } from '@/state/catalog/types';
import { findWarrantyOffer } from '@/state/warranty/findWarrantyOffer';

import { AddToCartOrSelector } from '../AddToCart/AddToCartOrSelector';
import type { ProductCardProps } from '../AddToCart/types';
import { ProductCard } from './ProductCard';

jest.mock('@/framework/navigation/linkTo', () => ({
  linkTo: jest.fn(),
  navigation: { navigate: jest.fn() },
}));
jest.mock('@/device/attribution', () => ({ logAttributionEvent: jest.fn(async () => 'ok') }));
const mockGetData = () => ({ context: { user: { id: 'ana' } } });
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({ StateMachine: { getData: mockGetData } }),
}));
const mockHooks = { useSendAuctionEventsClicks: jest.fn() };
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: mockHooks }),
}));

jest.mock('../AddToCart/AddToCartOrSelector', () => ({
  AddToCartOrSelector: jest.fn(() => null),
}));
jest.mock('../AddToCart/QuantitySelector', () => ({ QuantitySelector: () => null }));
jest.mock('@/state/warranty/findWarrantyOffer', () => ({
  ...jest.requireActual('@/state/warranty/findWarrantyOffer'),
  findWarrantyOffer: jest.fn(async () => undefined),
}));

const configure = (context: object) => useCmsConfigStore.setState({ context });
const draw = (product: NormalizedProduct | CartItem, props: Partial<ProductCardProps> = {}) =>
  render(<ProductCard product={product} imgProps={{ width: 130, height: 130 }} {...props} />);
/** The texts below the picture. Those on the picture are left out, by their per cent signs. */
const texts = () =>
  screen
    .getAllByText(/^[^%]+$/)
    .map((text) => ([text.props.children].flat(9) as unknown[]).filter(isText).join(''))
    .map((text) => text.replaceAll('\u00a0', ' '));
const isText = (part: unknown) => ['string', 'number'].includes(typeof part);

beforeEach(() => {
  jest.clearAllMocks();
  configure({});
});

describe('what a card says of the price', () => {
  const reduced = { listPrice: 6000, discountPercentage: 10 };
  const withCard = { tcDiscount: { id: 'tcnPrice', value: 4000 } } as const;

  test.each<[string, Partial<ProductPrice>, string[]]>([
    ['its price', {}, ['$ 5.000']],
    ['its list price', reduced, ['$ 6.000', '$ 5.000']],
    ['no discount that raises it', { ...reduced, listPrice: 5000 }, ['$ 5.000']],
    [
      'that of a card',
      { ...reduced, ...withCard },
      ['$ 6.000', '$ 4.000', '$ 5.000', 'Otros\nmedios'],
    ],
    ['sold out', { ...reduced, ...withCard, AvailableQuantity: 0 }, ['Agotado']],
    ['unknown stock', { AvailableQuantity: undefined }, ['Agotado']],
  ])('%s', (_, price, shown) => {
    const product = { id: '1', name: 'Arroz', variants: [], availableQuantityInfo: 1 };
    const { unmount } = draw({ ...product, price: priceOf(5000, price) });
    expect(texts()).toEqual(['Arroz', ...shown]);
    unmount();

    // Beside another product the list price stands at the end too, sold out or not.
    draw({ ...product, price: priceOf(5000, price) }, { variant: 'related' });
    const isReduced = (price.listPrice ?? 0) > 5000;
    expect(texts()).toEqual(['Arroz', ...shown, ...(isReduced ? ['$ 6.000'] : [])]);
  });

  test('nothing without one, and then nobody can add it', () => {
    draw({ ...rice, price: undefined });
    screen.getByText('Agotado');
    expect(AddToCartOrSelector).not.toHaveBeenCalled();
  });
});

test('names are cut, and unit prices have two decimals', () => {
  draw({ ...rice, pum: 2.456 }, { maxCharts: 12, variant: 'simple' });
  expect(texts()).toEqual(['Granavera', 'Arroz blanco... x 1 kg', 'gr a $ 2,46', '$ 5.450']);
});

test.each([
  ['Arroz blanco premium Granavera x 1 kg', 'Arroz blanco premium Granavera x 1 kg'],
  ['Cerveza dorada en lata de la casa 330 ml', 'Cerveza dorada en lata de la c... 330 ml'],
  ['Pechuga de pollo con hueso de la granja x libra', 'Pechuga de pollo con hueso de ... x libra'],
  ['Televisor LED 32 pulgadas HD Smart TV Lumivento', 'Televisor LED 32 pulgadas HD S...'],
])('of the name "%s" a shelf shows "%s"', (name, shown) => {
  draw({ ...rice, name }, { maxCharts: 30 });
  expect(screen.getByText(shown)).toBeVisible();
});

test.each([
  [{ isActive: true, categories: ['Despensa'] }, 'Norvanta', false],
  [{ isActive: true, categories: ['Mascotas'] }, 'Norvanta', true],
  [{ isActive: true, categories: ['Mascotas'] }, undefined, true],
  [{ isActive: false, categories: [] }, 'Norvanta', false],
])('with %j the seller %s is told: %s', (blockedCategories, vendor, isTold) => {
  configure({ blockedCategories });
  draw({ ...rice, vendor });
  expect(screen.queryAllByText(/Vendido por/)).toHaveLength(isTold ? 1 : 0);
});

test('a card leads to the express store once that sells there, and only for what it has', () => {
  const { rerender } = draw({ ...rice, isVrumo: true });
  const ways = () => screen.queryAllByText('Entrega 15min').length;
  expect(ways()).toBe(0);
  // The store has opened since the card was drawn.
  for (const isVrumo of [true, false]) {
    rerender(
      <ProductCard
        product={{ ...rice, isVrumo }}
        imgProps={{ width: 130, height: 130 }}
        besideExpress
      />,
    );
    expect(ways()).toBe(Number(isVrumo));
  }
});

test('only appliances ask for a warranty, once there are any, and neither in the last offer nor in a list of favourites', () => {
  jest.spyOn(console, 'debug').mockImplementation(() => {});
  const oven = { ...rice, categories: ['/Electrodomésticos y Tecnología/Hornos/'] };
  draw(rice);
  draw(oven);
  draw(oven, { isLastCraving: true });
  draw(oven, { isSaved: true });
  expect(findWarrantyOffer).not.toHaveBeenCalled();
  act(() => void configure({ configExtendedWarranty: { isActive: true } }));
  expect(jest.mocked(findWarrantyOffer).mock.calls).toEqual([
    [{ plu: '9001', price: 5450, parentItemId: '9001' }],
  ]);
});

describe('a tap', () => {
  const tap = (product: NormalizedProduct, props?: Partial<ProductCardProps>) => {
    draw(product, props);
    fireEvent.press(screen.getByRole('button'));
  };
  const choice = 'Color:#000000&Talla:M/L&quantity:7';

  const { getStateFromPath } = createLinking({
    rootType: 'Stack',
    initialRouteName: 'product',
    screens: { product: { type: 'Component', path: 'product/:slug?/p/:sku?/:vrumo?' } },
  });

  test.each([
    [{ slug: 'arroz-x' }, { slug: 'arroz-x', sku: choice }],
    [{ slug: '/arroz-x/p' }, { slug: 'arroz-x', sku: choice }],
    [{ slug: 'https://portal.example/arroz-x/p' }, { slug: 'arroz-x', sku: choice }],
    [
      { slug: '/caf%C3%A9/p', isVrumo: true },
      { slug: 'café', sku: choice, vrumo: 'vrumo' },
    ],
    [{ slug: '/café/p', variants: [] }, { slug: 'café' }],
    [
      { slug: '/arroz/p', variants: [], isVrumo: true },
      { slug: 'arroz', sku: 'quantity:0', vrumo: 'vrumo' },
    ],
  ])('opens the page of %j by a link that its route reads', (fields, params) => {
    tap({ ...rice, ...fields });
    const [path] = jest.mocked(linkTo).mock.lastCall!;
    const given = getStateFromPath(path)!.routes[0]!.params as Record<string, unknown>;
    expect(JSON.parse(JSON.stringify(given))).toEqual(params);
  });

  test('opens the new page with what is known of the product', () => {
    configure({ configPDP: { useNewPDP: true } });
    const product = { ...rice, isVrumo: true };
    tap(product);
    expect(linkTo).not.toHaveBeenCalled();
    expect(jest.mocked(navigation.navigate).mock.calls).toEqual([
      [
        'product',
        {
          slug: 'arroz-blanco-premium-granavera-x-1-kg',
          query: choice,
          productInfo: product,
          isVrumoProduct: true,
        },
      ],
    ]);
  });

  test.each([true, false])('closes the offer it stood in, with the new page: %s', (useNewPDP) => {
    configure({ configPDP: { useNewPDP } });
    const setModalLastCraving = jest.fn();
    tap(rice, { setModalLastCraving });
    expect(setModalLastCraving).toHaveBeenCalledWith(false);
    expect(logAttributionEvent).toHaveBeenCalledWith('af_last_craving_product_click', {
      section: 'Supermercado',
      product_name: rice.name,
      product_category: 'Despensa',
    });
  });

  test.each<[Partial<ProductCardProps>, string | undefined]>([
    [{ analyticsTagAdd: 'Most Popular Product' }, undefined],
    [
      { analyticsTagAdd: 'Most Popular Product', isMostPopular: true },
      'af_Most_Popular_Product_product_click_v3',
    ],
    [{ isActiveShowAnalytics: true }, 'af_Generic_Product_product_click_v3'],
  ])('in a list with %j is reported as %s', (props, name) => {
    tap({ ...rice, name: undefined, categories: undefined }, props);
    const unknown = {
      section: 'Sin sección',
      product_name: 'Sin nombre',
      product_category: 'Sin categoría',
    };
    expect(jest.mocked(logAttributionEvent).mock.calls).toEqual(name ? [[name, unknown]] : []);
  });

  test('on a sponsored product is paid for', () => {
    const resolvedBidId = [{ id: '9001', resolvedBidId: 'bid' }];
    tap(rice, { resolvedBidId, parsedPathState: { searchQuery: 'arroz' } });
    expect(mockHooks.useSendAuctionEventsClicks.mock.calls).toEqual([
      [
        {
          clicks: [expect.objectContaining({ resolvedBidId: 'bid', opaqueUserId: 'ana' })],
          hooks: mockHooks,
        },
      ],
    ]);
  });
});

describe('a line of the cart', () => {
  const line: CartItem = {
    id: '9001',
    uniqueId: 'A1',
    quantity: 2,
    name: 'Arroz',
    path: '/arroz/p',
    categories: ['/Supermercado/', '/Supermercado/Despensa/Arroz/', '/Supermercado/Despensa/'],
    price: { value: 9000, listPrice: 5000, discountPercentage: 10 },
    unitPrice: 450050,
    selectedSku: [
      { displayName: 'Color', value: '#d32f2f' },
      { displayName: 'Talla', value: 'M' },
    ],
  };
  const free = { unitPrice: 0, isFree: true, price: { value: 0 }, selectedSku: [] };

  test.each([
    ['', {}, ['$ 4.501 por 1 un.', '$ 10.000', '$ 9.001', 'Color: Rojo - Talla: M']],
    [
      'at three for the price of two',
      { quantity: 3, unitPrice: 666667, price: { value: 20000.01 }, selectedSku: [] },
      ['$ 6.667 por 1 un.', '$ 20.000'],
    ],
    ['for nothing', free, ['Gratis']],
    ['that is sold out', { ...free, isFree: false }, ['Agotados']],
    [
      'that the platform does not have yet',
      { unitPrice: undefined, price: { value: 4500 }, selectedSku: [] },
      ['$ 4.500 por 1 un.', '$ 9.000'],
    ],
  ])('%s tells its price', (_, fields, expected) => {
    draw({ ...line, ...fields }, { variant: 'cart' });
    expect(texts()).toEqual(expected);
  });

  test('is heard by its name first, and its old price as such', () => {
    draw(line, { variant: 'cart' });
    const [name, before] = screen.getAllByLabelText(/./);
    expect(name!.props.accessibilityLabel).toBe('Arroz');
    expect(before!.props.accessibilityLabel).toBe('Antes: $\u00a010.000');
  });

  test('that is a warranty says of which product, for how much, and can be done without', () => {
    jest.useFakeTimers();
    const name = 'Garantía extendida 12 meses';
    const warranty = {
      ...line,
      id: 'W',
      uniqueId: 'W1',
      name,
      isWarranty: true,
      unitPrice: 4990000,
    };
    useCartStore.setState({ items: [line, { ...warranty, parentItemId: 'A1', quantity: 1 }] });
    draw(useCartStore.getState().items[1]!, { variant: 'cart' });
    expect(texts()).toEqual([name, 'De tu Arroz', '$ 49.900', 'Quitar garantía']);
    jest.advanceTimersByTime(500);
    fireEvent.press(screen.getByText('Quitar garantía'));
    expect(useCartStore.getState().items).toEqual([line]);
    jest.useRealTimers();
  });

  test('opens its product as its SKU, the deepest category first', () => {
    draw(line, { variant: 'cart' });
    fireEvent.press(screen.getByRole('button', { name: 'Arroz' }));
    expect(jest.mocked(navigation.navigate).mock.calls).toEqual([
      [
        'product',
        {
          slug: 'arroz',
          productCategories: [
            '/Supermercado/Despensa/Arroz/',
            '/Supermercado/Despensa/',
            '/Supermercado/',
          ],
          lineSku: '9001',
        },
      ],
    ]);
  });

  test.each([{ id: '2322141' }, { path: undefined }])('with %j opens nothing', (fields) => {
    jest.spyOn(console, 'warn').mockImplementation(() => {});
    draw({ ...line, ...fields }, { variant: 'cart' });
    fireEvent.press(screen.getByLabelText('Arroz'));
    expect(navigation.navigate).not.toHaveBeenCalled();
  });
});
