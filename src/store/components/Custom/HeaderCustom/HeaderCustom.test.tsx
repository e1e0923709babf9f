/*
 * Renders the header and its cart parts with the navigation, the styles and the state machine
 * replaced by mocks, while the cart and the configuration run in their real stores. The mocks read
 * shared variables when they are called, so a test sets route, sheet, contexts and cart first and
 * renders afterwards. Before each test these four start anew: the main store, an empty cart, an
 * empty sheet and a search route.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewProps } from 'react-native';

import { onBackPress } from '@/device/backButton';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { StatusStrip } from '@/framework/screens/statusStrip';
import { useCartStore } from '@/state/cart/useCartStore';

import { CartHeader } from '../Cart/CartHeader';
import { CartBadge } from './CartBadge';
import { HeaderCustom } from './HeaderCustom';
import { SubTotalInCart } from './SubTotalInCart';
import { TabBarCart } from './TabBarCart';

/**
 * Jest lifts the jest.mock calls above the imports, and their factories may name outer variables
 * only when these begin with mock. Reading them inside functions puts that off until they have
 * values.
 */
const mockLinkTo = jest.fn();
const mockSend = jest.fn();
const mockNavigation = { canGoBack: jest.fn(), goBack: jest.fn(), setOptions: jest.fn() };
let mockRoute: { name: string; params?: object; path?: string };
let mockContexts: Record<string, object>;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useFocusEffect: jest.requireActual('react').useEffect,
}));
// Returns a function, fit to serve as an effect's cleanup, and records the handler so that a test
// can call it in place of the phone's button.
jest.mock('@/device/backButton', () => ({ onBackPress: jest.fn(() => jest.fn()) }));
let mockSheet: object;
jest.mock('@/framework/styles/useStyles', () => ({ useStyles: () => mockSheet }));
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    Navigation: { linkTo: mockLinkTo, route: () => mockRoute },
    StateMachine: {
      getData: (name: string) => ({ context: mockContexts[name] ?? {} }),
      send: mockSend,
    },
  }),
}));

const store = (isExpress: boolean) => ({
  settings: [{ active: !isExpress }, { active: isExpress }],
});
/**
 * Puts all units into a single line, so six means six units and not six products; zero gives a
 * cart with no lines.
 */
const fillCart = (quantity: number) =>
  useCartStore.setState({
    items: quantity ? [{ id: '1', uniqueId: '1', quantity, price: { value: 1234567 } }] : [],
  });

beforeEach(() => {
  jest.clearAllMocks();
  // clearAllMocks forgets calls but keeps return values, so the false from the test with nothing
  // behind would otherwise last into later ones.
  mockNavigation.canGoBack.mockReturnValue(true);
  mockRoute = { name: 'plp-search' };
  mockSheet = {};
  mockContexts = { settingsStore: store(false) };
  fillCart(0);
});

const title = () => screen.getByRole('header').props.children;

describe('the title', () => {
  const twenty = 'Arroz blanco premium';

  // The limit of 24 counts the signs before the dots. An empty title stays empty, since only a
  // missing one falls back to the route.
  test.each([
    ['24 signs', 'a'.repeat(24), 'a'.repeat(24)],
    ['25 signs', 'a'.repeat(25), `${'a'.repeat(24)}...`],
    ['none', '', ''],
  ])('of %s', (_, headerTitle, shown) => {
    render(<HeaderCustom props={{ headerTitle }} />);
    expect(title()).toBe(shown);
  });

  // The title has 20 signs. It fits the usual 24, but on a product's page with six units the limit
  // is 16, which ends after "pre".
  test.each([
    ['product', 5, twenty],
    ['product', 6, 'Arroz blanco pre...'],
    ['plp-search', 6, twenty],
  ])('makes room on the route %s for a cart of %i', (name, quantity, shown) => {
    mockRoute = { name };
    fillCart(quantity);
    render(<HeaderCustom props={{ headerTitle: twenty, iconCart: true }} />);
    expect(title()).toBe(shown);
  });

  // The rows run down the order of precedence: name, term, category, department, the words after a
  // collection's comma, then the default. A name may come from the path too, where %26 is decoded
  // and a stray percent sign survives; in the fifth row the path's name does not count and the
  // term wins.
  test.each([
    [{ name: 'todo-al-50***', term: 'x' }, undefined, 'Todo al 50%'],
    [{ term: 'x' }, '/plp-search/a?name=frutas-y-verduras&order=b', 'Frutas y verduras'],
    [{}, '/plp-search/a?name=H%26M', 'H&M'],
    [{}, '/plp-search/a?name=50% menos', '50% menos'],
    [{ term: 'arroz', category: 'despensa' }, '/plp-search?order=b&name=c', 'Arroz'],
    [{ category: 'despensa', department: 'mercado' }, undefined, 'Despensa'],
    [{ department: 'mercado', collection: '1,b' }, undefined, 'Mercado'],
    [{ collection: '13361,super-ofertas' }, undefined, 'Super ofertas'],
    [{ collection: '13361' }, undefined, 'Nuevos productos'],
    [undefined, undefined, 'Nuevos productos'],
  ])('of a route with %j and the path %s', (params, path, shown) => {
    mockRoute = { name: 'plp-search', params, path };
    render(<HeaderCustom />);
    expect(title()).toBe(shown);
  });
});

describe('the ground', () => {
  const own = { backgroundColorHeader: 'green', justifyContentHeader: 'flex-start' } as const;

  test.each([
    ["the store's", {}, 'red', 'blue'],
    ["the store's behind a picture", { ...own, imageBackground: 'a.png' }, 'red', 'blue'],
    ['what the document names', own, 'green', 'green'],
  ])('is %s, also behind the status bar', (_, props, main, express) => {
    mockSheet = {
      containerHeader: { backgroundColor: 'red' },
      containerHeaderVrumo: { backgroundColor: 'blue' },
    };
    const colours = [false, true].flatMap((isExpress) => {
      mockContexts.settingsStore = store(isExpress);
      render(
        <>
          <StatusStrip />
          <HeaderCustom props={props} />
        </>,
      );
      // The fragment has two roots, so toJSON gives a list: the strip first, then the bar. Two
      // stores with two views each make the four colours expected below.
      const views = screen.toJSON() as unknown as { props: ViewProps }[];
      screen.unmount();
      return views.map((view) => StyleSheet.flatten(view.props.style).backgroundColor);
    });
    expect(colours).toEqual([main, main, express, express]);
  });
});

describe('the way back', () => {
  const logicBack = jest.fn();
  const withLogic = { iconLeftLogicGoBack: true };
  const isAdding = { geoManager: { selectedView: 'register-address' } };
  const isExpress = { settingsStore: store(true) };
  const back = ['back'];

  // logicBack runs only together with iconLeftLogicGoBack. The open address form counts only on
  // the address route and with that flag, as the last two rows show.
  test.each([
    ['the screen decides', 'order-placed', { ...withLogic, logicBack }, {}, ['own']],
    ['from an order', 'order-placed', withLogic, {}, ['/home']],
    ['from an express order', 'order-placed', {}, isExpress, ['/vrumo']],
    ['from anywhere', 'plp-search', { logicBack }, {}, back],
    ['from the form for an address', 'address', withLogic, isAdding, ['REGISTERED-ADDRESS']],
    ['from the form, without its logic', 'address', {}, isAdding, back],
    ['with a form left open elsewhere', 'tyc', withLogic, isAdding, back],
  ])('%s', (_, name, props, contexts, outcome) => {
    mockRoute = { name };
    Object.assign(mockContexts, contexts);
    expect(outcomeOfBack(props)).toEqual(outcome);
  });

  test("from a product for which the customer changed stores, also with the phone's own button", () => {
    mockContexts.settingsStore = store(true);
    mockRoute = { name: 'product', params: { from: 'norvanta' } };
    const home = ['/vrumo', { replace: true }];
    expect(outcomeOfBack(withLogic)).toEqual(home);
    // Calls the handler last given to onBackPress, which has to lead to the same place as the
    // icon, so linkTo is recorded twice.
    jest.mocked(onBackPress).mock.lastCall![0]();
    expect(mockLinkTo.mock.calls).toEqual([home, home]);
  });

  test('leads home when nothing lies behind', () => {
    mockNavigation.canGoBack.mockReturnValue(false);
    expect(outcomeOfBack({})).toEqual(['/home']);
  });

  // Gathers the calls of all four mocks into one list, so a second, unwanted way out fails the
  // comparison as well. The arguments of linkTo are flattened: /vrumo with its options gives two
  // entries.
  function outcomeOfBack(props: object) {
    render(<HeaderCustom props={{ ...props, iconNameLeft: 'BackIcon' }} />);
    fireEvent.press(screen.getByRole('button', { name: 'Volver' }));
    return [
      ...logicBack.mock.calls.map(() => 'own'),
      ...mockLinkTo.mock.calls.flat(),
      ...mockSend.mock.calls.map(([, event]) => event),
      ...mockNavigation.goBack.mock.calls.map(() => 'back'),
    ];
  }
});

describe('the right side', () => {
  test('has a button of the screen, unless the cart can be emptied there', () => {
    const logicIconRight = jest.fn();
    const { rerender } = render(<HeaderCustom props={{ iconRight: 'Delete', logicIconRight }} />);
    fireEvent.press(screen.getByRole('button', { name: 'Vaciar carrito' }));
    expect(logicIconRight).toHaveBeenCalledTimes(1);

    rerender(<HeaderCustom props={{ iconRight: 'Delete', iconDelete: true }} />);
    expect(screen.queryByRole('button')).toBeNull();
  });

  test('has nothing to empty in an empty express cart', () => {
    mockContexts.settingsStore = store(true);
    // The button is disabled only when hasPicture holds, and without an image that needs a ground
    // colour in the sheet.
    mockSheet = { containerHeader: { backgroundColor: 'red' } };
    render(<CartHeader onEmpty={() => {}} />);
    const button = () => screen.getByRole('button', { name: 'Vaciar carrito' });
    expect(button()).toBeDisabled();
    act(() => fillCart(1));
    expect(button()).toBeEnabled();
  });

  test.each([
    ['showSubTotalNorvanta', false, true],
    ['showSubTotalNorvanta', true, false],
    ['showSubTotalVrumo', true, true],
  ])('%s counts in its own store alone (express: %s)', (name, isExpress, isShown) => {
    fillCart(2);
    mockContexts.settingsStore = store(isExpress);
    useCmsConfigStore.setState({ context: { configHeaderSubtotal: { [name]: true } } as object });
    render(<HeaderCustom props={{ iconCart: true }} />);
    expect(screen.queryByText(' Subtotal:') !== null).toBe(isShown);
  });
});

// The header's badge stops at 99+, whereas the tab bar's writes 150 out. An empty cart shows no
// text, and its label must say vacío instead.
test.each([
  [CartBadge, 0, undefined],
  [CartBadge, 7, '7'],
  [CartBadge, 99, '99'],
  [CartBadge, 100, '99+'],
  [TabBarCart, 0, undefined],
  [TabBarCart, 150, '150'],
])('%p with %i units says %s and opens the cart', (Cart, quantity, text) => {
  fillCart(quantity);
  render(<Cart />);
  expect(screen.queryByText(/./)?.props.children.toString()).toBe(text);
  const cart = screen.getByRole('button');
  expect(cart.props.accessibilityLabel).toContain(text ?? 'vacío');
  fireEvent.press(cart);
  expect(mockLinkTo.mock.calls).toEqual([['/cart/customer']]);
});

test('the subtotal leads to the cart, but not on the homes', () => {
  const log = jest.spyOn(console, 'log').mockImplementation(() => {});
  const { rerender } = render(<SubTotalInCart />);
  expect(screen.toJSON()).toBeNull();

  act(() => fillCart(1));
  // On a home the press only logs. That linkTo was not called has to be checked before the last
  // render, where the same press does call it.
  rerender(<SubTotalInCart isHome />);
  fireEvent.press(screen.getByText(' Subtotal:'));
  expect(mockLinkTo).not.toHaveBeenCalled();
  expect(log).toHaveBeenCalledWith('should not redirect to cart');

  rerender(<SubTotalInCart />);
  fireEvent.press(screen.getByText(' Subtotal:'));
  expect(mockLinkTo).toHaveBeenCalledWith('/cart/customer');
});
