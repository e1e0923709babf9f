/*
 * Takes the express store's search through typing, answers, retries and leaving, on the rendered
 * component with fake timers. Each call of the mocked `useSearch` notes its term in `asked` and
 * leaves its resolver in `answers`, and the test settles these from the oldest on. So a test first
 * lets the typing delay pass, then answers, then looks at the screen or at the links. Cards and
 * list are replaced by plain ones, which leaves product names as text to look for.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { logAttributionEvent } from '@/device/attribution';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { rice } from '@/state/catalog/cardFixtures';
import type { NormalizedProduct } from '@/state/catalog/types';

import type { BarcodeScannerModal } from '../BarcodeScanner/BarcodeScannerModal';
import { SearchInputVrumo } from './SearchInputVrumo';

type ScannerProps = ComponentProps<typeof BarcodeScannerModal>;

jest.mock('@/device/attribution', () => ({ logAttributionEvent: jest.fn(async () => 'ok') }));
jest.mock('@/state/session/validateSC', () => ({ validateSC: async () => ({ channel: 5 }) }));
const mockScanner = jest.fn((_: ScannerProps) => null);
jest.mock('../BarcodeScanner/BarcodeScannerModal', () => ({
  BarcodeScannerModal: (props: ScannerProps) => mockScanner(props),
}));
jest.mock('../ProductCard/ProductCard', () => {
  // Required inside the factory, because Jest lifts the mock above the imports and does not let it
  // use them.
  const { Text } = jest.requireActual('react-native');
  return {
    ProductCard: ({ product }: { product: NormalizedProduct }) => <Text>{product.name}</Text>,
  };
});
jest.mock('@/store/components/common/List/List', () => ({
  List: jest.requireActual('react-native').FlatList,
}));

const mockLinkTo = jest.fn();
const mockMachines: Record<string, object> = {
  topSearches: { suggestionsVrumo: ['hielo', 'cerveza & limón'] },
  settingsStore: { settings: [{ active: false }, { active: true, sc: 5 }] },
};
/**
 * One object for all renders, so that nothing that depends on its identity runs again. `mockRoute`
 * may be declared below, since it is read only when `route` is called.
 */
const mockCommons = {
  Navigation: { linkTo: mockLinkTo, route: () => mockRoute },
  StateMachine: { getData: (name: string) => ({ context: mockMachines[name] ?? {} }) },
};
const mockRoute = { params: { department: 'libros' }, path: '/vrumo/plp-search/libros' };
jest.mock('@/framework/commerce/useCommons', () => ({ useCommons: () => mockCommons }));

/** The terms that the store was asked for. Each waits for its answer. */
let asked: string[];
let answers: ((answer: unknown) => void)[];
const mockHooks = {
  useSearch: ({ input }: { input: { term: string } }) =>
    new Promise((resolve) => {
      asked.push(input.term);
      answers.push(resolve);
    }),
};
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: mockHooks }),
}));

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const field = () => screen.getByLabelText('Buscar productos');
const isOpen = () => screen.queryByLabelText('Buscar productos') !== null;
const type = (text: string) => fireEvent.changeText(field(), text);
async function search(text: string) {
  type(text);
  await wait(500);
}
/** Answers the oldest request that waits: how many there are, and the first of them. */
const answer = (recordsFiltered: number, ...names: string[]) =>
  act(async () => {
    // The name doubles as the id, as all products are copies of `rice` and would else share one.
    const products = names.map((name) => ({ ...rice, id: name, name }));
    answers.shift()!({ useSearch: { products: [{ recordsFiltered, products }] } });
  });
/**
 * Null in place of an answer plays a request that failed, unlike `answer(0)`, which found nothing.
 */
const loseAnswer = () => act(async () => answers.shift()!(null));
const links = () => mockLinkTo.mock.calls.map(([path]) => path);
const list = '/vrumo/plp-search/?term=';

/**
 * Holds the blur listeners that the search has registered, so that `leaveScreen` can call them
 * without a real navigator.
 */
const onBlur = new Set<() => void>();
const leaveScreen = () => act(() => onBlur.forEach((listener) => listener()));
const navigation = {
  isFocused: () => true,
  addListener(event: string, listener: () => void) {
    if (event === 'blur') onBlur.add(listener);
    return () => onBlur.delete(listener);
  },
};
function open() {
  render(
    <NavigationContext value={navigation as never}>
      <SearchInputVrumo props={{ redirectTo: `${list}{term}` }} />
    </NavigationContext>,
  );
  reopen();
}
const reopen = () => fireEvent.press(screen.getByText('Buscar productos'));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  asked = [];
  answers = [];
  useCmsConfigStore.setState({ context: { configBarcode: { showBarcode: true } } });
});

// Blanks alone do not get into the field. The term is shown with a capital but opened and reported
// as the machine has it, with "&" encoded in the link. Two letters leave the terms in place, the
// third takes them away.
test('proposes what many search for until three letters are typed', () => {
  open();
  type('  ');
  expect(field().props.value).toBe('');
  type('ce');
  fireEvent.press(screen.getByText('Cerveza & limón'));
  expect(links()).toEqual([`${list}cerveza%20%26%20lim%C3%B3n`]);
  const event = 'af_cerveza & limón_click_search_vrumo_v3';
  expect(jest.mocked(logAttributionEvent).mock.calls).toEqual([[event, {}]]);
  expect(isOpen()).toBe(false);

  reopen();
  type('cer');
  expect(screen.queryByText('Productos más buscados')).toBeNull();
});

// "M&" and "M&M" each wait 499 ms, and the change between them starts the count again, so the
// request goes out 1 ms later. The loading sign is there before that. The total 1025 is written
// "1.025", and the button leads to the list of the typed term.
test('shows products once one stops typing, and leads to all of them', async () => {
  open();
  type('M&');
  await wait(499);
  type('M&M');
  await wait(499);
  expect(asked).toEqual([]);
  screen.getByLabelText('Cargando');
  await wait(1);
  expect(asked).toEqual(['M&M']);
  await answer(1025, 'Chocolates');
  screen.getByText('Chocolates');
  fireEvent.press(screen.getByText('Ver los 1.025 productos'));
  expect(links()).toEqual([`${list}M%26M`]);
  expect(isOpen()).toBe(false);
});

// The answer for "leche" arrives when "panela" is already typed, so neither its product nor its 7
// may appear. The 25 of "arroz" stays until "panela" brings 3.
test('never shows the products or the number of another term', async () => {
  open();
  await search('arroz');
  await answer(25, 'Arroz');
  await search('leche');
  // The number of the last answer stands until the next one.
  screen.getByText('Ver los 25 productos');
  type('panela');
  await answer(7, 'Leche');
  expect(screen.queryByText('Leche')).toBeNull();
  screen.getByText('Ver los 25 productos');
  await wait(500);
  await answer(3, 'Panela');
  screen.getByText('Panela');
  screen.getByText('Ver los 3 productos');
});

// A total of 0 shows the message, and one changed letter removes it. The lost answer for "xyz"
// offers another try instead, since nobody knows whether there is anything. That try sends the
// same term again, hence "xyz" twice in `asked`.
test('says that there is nothing only after an answer without products, and of that term alone', async () => {
  open();
  const nothing = /No encontramos ningún/;
  await search('arroz');
  await answer(25, 'Arroz');
  await search('xyzzy');
  await answer(0);
  screen.getByText(nothing);
  expect(screen.queryByText(/^Ver los/)).toBeNull();
  type('xyz');
  expect(screen.queryByText(nothing)).toBeNull();

  await wait(500);
  await loseAnswer();
  expect(screen.queryByText(nothing)).toBeNull();
  fireEvent.press(screen.getByText('Volver a intentar'));
  // Lets the new request reach the hook first; `answers` would else be empty when `answer` takes
  // from it.
  await act(async () => {});
  await answer(2, 'Xyz');
  screen.getByText('Xyz');
  expect(asked).toEqual(['arroz', 'xyzzy', 'xyz', 'xyz']);
});

// The blank makes "té " three characters long, which is enough for a search, but the term is sent
// without it.
test('takes a short word with a blank behind it as a search', async () => {
  open();
  await search('té ');
  expect(asked).toEqual(['té']);
});

test('opens the list of a scanned code', () => {
  open();
  fireEvent.press(screen.getByLabelText('Escanear un código de barras'));
  act(() => mockScanner.mock.lastCall![0].onCodeScanned('7701234567890'));
  expect(links()).toEqual([`${list}7701234567890`]);
  expect(isOpen()).toBe(false);
});

// The cart takes the place of the scan button, so the two are not shown together.
test('shows the cart where no codes are scanned', () => {
  useCmsConfigStore.setState({ context: { configBarcode: { showBarcode: false } } });
  open();
  expect(screen.queryByLabelText('Escanear un código de barras')).toBeNull();
  screen.getByLabelText('Carrito vacío');
});

// The bar stays mounted when its screen loses focus, so the search has to close on blur. Opened
// again, it starts with an empty field instead of "arroz".
test('ends with the screen on which it was opened', () => {
  open();
  type('arroz');
  leaveScreen();
  expect(isOpen()).toBe(false);
  reopen();
  expect(field().props.value).toBe('');
});
