/*
 * Plays a customer's use of the main store's search on the rendered component, with fake timers
 * and with navigation, attribution, the scanner and the commerce machines mocked. Requests for
 * suggestions pile up in `asked`, and a test answers them by index, in whatever order it wants to
 * try. What a search brings about is read from the links, the reported events, the messages to the
 * machine and the calls of `setData`. The mocks read module-level variables when they are called,
 * so a test sets these before it renders.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { logAttributionEvent } from '@/device/attribution';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { linkTo } from '@/framework/navigation/linkTo';
import { refuse } from '@/framework/toasts/topToasts';
import { rice } from '@/state/catalog/cardFixtures';
import type { NormalizedProduct } from '@/state/catalog/types';

import type { BarcodeScannerModal } from '../BarcodeScanner/BarcodeScannerModal';
import { SearchInputComponent } from './SearchInputComponent';

type ScannerProps = ComponentProps<typeof BarcodeScannerModal>;

jest.mock('@/framework/navigation/linkTo', () => ({
  linkTo: jest.fn(),
  navigation: { navigate: jest.fn() },
}));
jest.mock('@/device/attribution', () => ({ logAttributionEvent: jest.fn(async () => 'ok') }));
const mockScanner = jest.fn((_: ScannerProps) => null);
// Jest lifts this call above the imports, so the factory runs before `mockScanner` has its value.
// The arrow inside puts off reading it until the scanner is drawn.
jest.mock('../BarcodeScanner/BarcodeScannerModal', () => ({
  BarcodeScannerModal: (props: ScannerProps) => mockScanner(props),
}));

/** What happens when the customer comes back after a long time. */
let mockRenew: () => Promise<(() => void) | undefined>;
// Keeps the callback of the latest render instead of waiting for a return to the app. Calling
// `mockRenew` then plays that return.
jest.mock('@/framework/navigation/useRenewal', () => ({
  useRenewal: (read: typeof mockRenew) => void (mockRenew = read),
}));

/**
 * Six recent terms, one more than the lists show. `beforeEach` does not restore this object, so a
 * test that changes `suggestions` has to put them back.
 */
const mockTerms = { suggestions: ['Arroz'], searchRecent: ['a', 'b', 'c', 'd', 'e', 'f'] };
let mockIsExpress = false;
const mockSend = jest.fn();
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    Navigation: {
      linkTo: jest.requireMock('@/framework/navigation/linkTo').linkTo,
      route: () => undefined,
    },
    StateMachine: {
      send: mockSend,
      // Every name but `topSearches` gets the two settings, of which `mockIsExpress` makes either
      // the first or the second active.
      getData: (name: string) => ({
        context:
          name === 'topSearches'
            ? mockTerms
            : { settings: [{ active: !mockIsExpress }, { active: mockIsExpress }] },
      }),
    },
  }),
}));

interface Asked {
  fullText: string;
  answer: (products?: NormalizedProduct[]) => Promise<void>;
}
/**
 * In the order of the requests, those of a renewal included, so `asked[1]` is the second one sent.
 */
let asked: Asked[] = [];
const mockHooks: Record<string, unknown> = {};
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: mockHooks }),
}));

const setData = jest.fn();
/**
 * The async form also lets promises settle between timers, which answers and delayed requests
 * need.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const type = (text: string) => fireEvent.changeText(field(), text);
const field = () => screen.getByLabelText('Buscar productos');
/**
 * The bar carries the same words as the field, but as text; only the open field has them as its
 * label.
 */
const isOpen = () => screen.queryByLabelText('Buscar productos') !== null;
const links = () => jest.mocked(linkTo).mock.calls.map(([path]) => path);
const events = () => jest.mocked(logAttributionEvent).mock.calls;
const named = (...names: string[]) => names.map((name) => ({ ...rice, name }));

function open(redirectTo?: string) {
  render(<SearchInputComponent props={{ redirectTo, setData }} />);
  fireEvent.press(screen.getByText('Buscar productos'));
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  asked = [];
  mockIsExpress = false;
  // Made anew for each test, since one of them deletes the hook. The promise stays open until the
  // test calls `answer`, and an answer without products stands for a request that failed.
  mockHooks.useProductSuggestions = ({ fullText }: { fullText: string }) =>
    new Promise((resolve) =>
      asked.push({
        fullText,
        answer: (products) =>
          act(async () => resolve({ useProductSuggestions: { suggestions: [{ products }] } })),
      }),
    );
  useCmsConfigStore.setState({ context: { configBarcode: { showBarcode: true } } });
});

describe('suggestions', () => {
  // Two letters ask for nothing, even after 1000 ms. "arr" would be asked for after 500 ms, but
  // typing on at 499 starts the wait again, so the only request goes out 500 ms after the last
  // change. The colon reaches the hook as a blank. Going back to two letters takes the products
  // away at once.
  test('come once for a pause, three of them, in place of recent terms', async () => {
    open();
    type('ar');
    await wait(1000);
    type('arr');
    await wait(499);
    type('arroz:blanco');
    await wait(499);
    expect(asked).toEqual([]);
    await wait(1);
    expect(asked.map(({ fullText }) => fullText)).toEqual(['arroz blanco']);
    screen.getByLabelText('Cargando');

    await asked[0]!.answer(named('uno', 'dos', 'tres', 'cuatro'));
    screen.getByText('tres');
    expect(screen.queryByText('cuatro')).toBeNull();
    expect(screen.queryByText('Búsquedas recientes')).toBeNull();

    type('ar');
    expect(screen.queryByText('uno')).toBeNull();
    screen.getByText('Búsquedas recientes');
  });

  // The second request is answered before the first, whose late products must not replace "Leche".
  // In the second half the field is emptied while "panela" is still under way, and its answer must
  // not bring products back.
  test('of a term that is no longer there are dropped', async () => {
    open();
    type('arroz');
    await wait(500);
    type('leche');
    await wait(500);
    await asked[1]!.answer(named('Leche'));
    await asked[0]!.answer(named('Arroz con leche'));
    screen.getByText('Leche');

    type('panela');
    await wait(500);
    type('');
    await asked[2]!.answer(named('Panela'));
    expect(screen.queryByText('Panela')).toBeNull();
  });

  // A renewal sends its request at once and resolves to a function that puts the new products in
  // place, or to undefined if the request failed. The requests are 0 for "arroz", 1 for the lost
  // renewal, 2 for the good one, 3 for the late one and 4 for "leche". Calling the late function
  // must change nothing, as the term is "leche" by then.
  test('are renewed after a long time, unless the customer has typed on', async () => {
    open();
    type('arroz');
    await wait(500);
    await asked[0]!.answer(named('De ayer'));
    const lost = mockRenew();
    await asked[1]!.answer(undefined);
    expect(await lost).toBeUndefined();
    const renewed = mockRenew();
    await asked[2]!.answer(named('De hoy'));
    act((await renewed)!);
    screen.getByText('De hoy');

    const late = mockRenew();
    type('leche');
    await wait(500);
    await asked[4]!.answer(named('Leche'));
    await asked[3]!.answer(named('Arroz'));
    act((await late)!);
    screen.getByText('Leche');
  });

  test.each(['a request that fails', 'a screen without the hook'])(
    '%s leaves the terms in place',
    async (reason) => {
      const isHookMissing = reason.includes('hook');
      if (isHookMissing) delete mockHooks.useProductSuggestions;
      open();
      type('arroz');
      await wait(500);
      if (!isHookMissing) await asked[0]!.answer(undefined);
      expect(screen.queryByLabelText('Cargando')).toBeNull();
      // This is the top term from `mockTerms`, not a product: neither case has brought any.
      screen.getByText('Arroz');
      screen.getByText('Búsquedas recientes');
    },
  );
});

describe('a search', () => {
  const list = '/plp-search/?term=';

  // Link and event take the term as typed, blanks included, while only a term with something
  // besides blanks is kept. Two blanks thus open "%20%20" and send nothing to the machine.
  test.each([
    ['arroz', `${list}arroz`, [{ searchRecent: 'arroz' }]],
    ['h&m 100% café', `${list}h%26m%20100%25%20caf%C3%A9`, [{ searchRecent: 'h&m 100% café' }]],
    ['', list, []],
    ['  ', `${list}%20%20`, []],
  ])('for "%s" opens its list and is kept', (term, link, kept) => {
    open();
    type(term);
    fireEvent(field(), 'submitEditing');
    expect(links()).toEqual([link]);
    expect(events()).toEqual([['af_search', { af_search_string: term }]]);
    expect(mockSend.mock.calls).toEqual(kept.map((k) => ['topSearches', 'SEARCH_RECENT', k]));
    // One call with one argument, an empty array: the list around the bar is emptied once per
    // search.
    expect(setData.mock.calls).toEqual([[[]]]);
    expect(isOpen()).toBe(false);

    // The next search begins with an empty field.
    fireEvent.press(screen.getByText('Buscar productos'));
    expect(field().props.value).toBe('');
  });

  // "e" is the fifth of the recent terms and "f" the sixth, which is cut off. The path has no
  // store in it, so "/vrumo" is put before it.
  test('for a term of the lists is neither reported nor kept; the newest five are shown', () => {
    mockIsExpress = true;
    open();
    expect(screen.queryByText('f')).toBeNull();
    fireEvent.press(screen.getByText('e'));
    expect(links()).toEqual([`/vrumo${list}e`]);
    expect(setData).toHaveBeenCalledWith([]);
    expect([...events(), ...mockSend.mock.calls]).toEqual([]);
    expect(isOpen()).toBe(false);
  });

  // Here the path starts with "/vrumo/" already, and a second prefix would give
  // "/vrumo/vrumo/plp-search/".
  test("opens the express store's list from a bar that names it", () => {
    mockIsExpress = true;
    open('/vrumo/plp-search/?term={term}');
    fireEvent.press(screen.getByText('e'));
    expect(links()).toEqual([`/vrumo${list}e`]);
  });

  test('ends with the page of a suggested product, whose name is kept', async () => {
    open();
    type('arr');
    await wait(500);
    await asked[0]!.answer([{ ...rice, name: 'Arroz', path: '/arroz-x-500-g/p' }]);
    // The name may also stand among the top terms. The product comes first because `MainSearch`
    // draws the products above the lists.
    fireEvent.press(screen.getAllByText('Arroz')[0]!);
    // The product's page is the only link: the search is reported and kept under the product's
    // name, but must not open a list over that page.
    expect(links()).toEqual([expect.stringMatching('^/product/arroz-x-500-g/p/')]);
    expect(events()).toEqual([['af_search', { af_search_string: 'Arroz' }]]);
    expect(mockSend.mock.calls).toEqual([
      ['topSearches', 'SEARCH_RECENT', { searchRecent: 'Arroz' }],
    ]);
    expect(isOpen()).toBe(false);
  });

  test('can be for a barcode', async () => {
    open();
    // Read again at each use, because every render hands the scanner new props and an older set
    // would still show the former `visible`.
    const scanner = () => mockScanner.mock.lastCall![0];
    const scan = () => fireEvent.press(screen.getByLabelText('Escanear un código de barras'));
    type('leche');
    scan();
    expect(scanner().visible).toBe(true);
    act(() => scanner().onClose());
    expect(scanner().visible).toBe(false);
    expect(field().props.value).toBe('leche');

    scan();
    act(() => scanner().onCodeScanned('7701234567890'));
    expect(links()).toEqual([`${list}7701234567890`]);
    // Only the last event counts here, as each press on the scan button has reported one of its
    // own before.
    expect(events().at(-1)).toEqual(['af_search', { af_search_string: '7701234567890' }]);
    expect(isOpen()).toBe(false);
  });
});

// A submitted search is gone at once, but "Volver" keeps it mounted while it slides, so it is
// still found right after the press.
test('the way back lets the search slide out before it closes', async () => {
  open();
  await wait(1000);
  fireEvent.press(screen.getByLabelText('Volver'));
  expect(isOpen()).toBe(true);
  await wait(1000);
  expect(isOpen()).toBe(false);
});

// The toast is raised while the search covers the screen, and has to be found there too.
test('says above itself what came of a product that was added just before', () => {
  open();
  act(() => refuse('Producto no disponible'));
  screen.getByText('Producto no disponible');
});

// The first call comes when the bar mounts and the second when the search opens, both with no
// terms known. Closing runs the same check a third time, but by then there is a term, so the count
// stays at two.
test('unknown top terms are asked for whenever the search opens or closes', async () => {
  const useTopSearches = jest.fn();
  Object.assign(mockHooks, { useTopSearches });
  mockTerms.suggestions = [];
  open();
  expect(useTopSearches).toHaveBeenCalledTimes(2);
  mockTerms.suggestions = ['Arroz'];
  fireEvent(field(), 'submitEditing');
  expect(useTopSearches).toHaveBeenCalledTimes(2);
});
