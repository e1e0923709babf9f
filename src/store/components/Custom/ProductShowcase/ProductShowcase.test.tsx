/*
 * Tests what surrounds the products of a showcase: titles, link, tabs, reported events, and when
 * the shelf hides or fills again. The product list is replaced by a mock that draws nothing, notes
 * when it is mounted and hands its empty callback to the test. Focus is a mock too, so a test can
 * play the return to a screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { logAttributionEvent } from '@/device/attribution';

import { ProductShowcase } from './ProductShowcase';
import type { ShowcaseProps } from './types';

const mockLinkTo = jest.fn();
/**
 * The first entry stands for the main store and the second for express; the active one decides
 * where links lead.
 */
let mockSettings = [{ active: true }, { active: false }];
let mockReload = false;
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    Navigation: { linkTo: mockLinkTo },
    StateMachine: {
      getData: () => ({
        context: { settings: mockSettings, addAddressForm: { reload: mockReload } },
      }),
    },
  }),
}));
jest.mock('@/device/attribution', () => ({ logAttributionEvent: jest.fn(async () => 'ok') }));
/** Everything is in view at once. */
jest.mock('@/store/components/common/InView/measure', () => ({
  measure: async () => ({ x: 0, y: 0, width: 360, height: 100 }),
}));
/** The screen gains focus when the test says so. */
let mockFocus = () => {};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Keeps the latest effect for the test and runs it on mount and whenever it changes, as the real
  // hook does on a focused screen. A new callback from useCallback is therefore enough to run it
  // again.
  useFocusEffect(effect: () => void) {
    mockFocus = effect;
    jest.requireActual('react').useEffect(effect, [effect]);
  },
}));
/** Counts how often a shelf was filled, and by what. */
const mockFill = jest.fn();
let mockSetIsEmpty = (_: boolean) => {};
jest.mock('./ProductListShowCase', () => ({
  ProductListShowCase({ setIsEmptyProducts, department, collection }: any) {
    mockSetIsEmpty = setIsEmptyProducts;
    // The empty dependency list makes this count mounts and not renders, so a second call proves
    // that the list was built anew.
    jest.requireActual('react').useEffect(() => mockFill(department ?? collection), []);
    return null;
  },
}));
jest.useFakeTimers();

const groceries: ShowcaseProps = {
  text: 'Supermercado',
  description: 'Todo para tu día',
  textLink: 'Ver todas',
  redirecTo: 'plp-search/supermercado',
  type: 'department',
  value: 'Supermercado',
  analyticsTag: 'VerMas Vitrina 1',
};
const look = () => act(() => jest.advanceTimersByTimeAsync(300));
/**
 * Waits until the view has been measured before handing back rerender, so view events are already
 * reported when a test goes on.
 */
async function open(props: ShowcaseProps) {
  const { rerender } = render(<ProductShowcase props={props} />);
  await look();
  return rerender;
}
const events = () => jest.mocked(logAttributionEvent).mock.calls;

beforeEach(() => {
  jest.clearAllMocks();
  mockSettings = [{ active: true }, { active: false }];
  mockReload = false;
});

test.each([
  ['main', '/plp-search/supermercado?name=Supermercado'],
  ['express', '/vrumo/plp-search/supermercado?name=Supermercado'],
])('leads to the whole list in the %s store', async (store, path) => {
  if (store === 'express') mockSettings = [{ active: false }, { active: true }];
  await open(groceries);
  fireEvent.press(screen.getByRole('link', { name: 'Ver todas, Supermercado' }));
  // The title travels along as the name parameter, and the express store puts its own segment in
  // front of the same path.
  expect(mockLinkTo.mock.calls).toEqual([[path]]);
  expect(mockFill.mock.calls).toEqual([['Supermercado']]);
  // The view comes first and the click second. Spaces in the tag become underscores: 'VerMas
  // Vitrina 1' gives VerMas_Vitrina_1.
  expect(events()).toEqual([
    ['af_VerMas_Vitrina_1_view_v3', {}],
    [
      'af_VerMas_Vitrina_1_click_v3',
      { af_value: 'plp-search/supermercado', af_type: 'department' },
    ],
  ]);
});

test('the title of a collection arrives whole', async () => {
  await open({ ...groceries, text: '20% & más', redirecTo: 'plp-search/?collection=24251' });
  fireEvent.press(screen.getByRole('link'));
  // The link has a query of its own, so the name has to be joined with & and escaped. Unescaped,
  // the & in the title would end the name after '20% '.
  const [path] = mockLinkTo.mock.calls[0]!;
  expect(Object.fromEntries(new URLSearchParams(path.split('?')[1]))).toEqual({
    collection: '24251',
    name: '20% & más',
  });
  // For a collection the event's value is the link, a comma and the title as it was written,
  // without escaping.
  expect(events()[1]![1]).toEqual({
    af_value: 'plp-search/?collection=24251,20% & más',
    af_type: 'collection',
  });
});

// The number of events is that of views. It falls to 0 without a link because the view of an
// ordinary shelf is measured on its link, not on its title.
test.each<[string, ShowcaseProps, { title: boolean; link: boolean; events: number }]>([
  ['no link', { link: false }, { title: true, link: false, events: 0 }],
  ['no tag', { analyticsTag: undefined }, { title: true, link: true, events: 0 }],
  ['no titles', { isActiveHeaderTitleCms: false }, { title: false, link: true, events: 1 }],
  ['nothing', { isActiveShowCaseCms: false }, { title: false, link: false, events: 0 }],
])('a document may ask for %s', async (_, props, expected) => {
  await open({ ...groceries, ...props });
  expect({
    title: !!screen.queryByRole('header'),
    link: !!screen.queryByRole('link'),
    events: events().length,
  }).toEqual(expected);
});

test('an empty shelf is hidden until its screen is opened again or the address changes', async () => {
  const rerender = await open(groceries);
  // Plays a list that found nothing; the whole shelf goes, which also unmounts the list.
  act(() => mockSetIsEmpty(true));
  expect(screen.toJSON()).toBeNull();

  act(() => mockFocus());
  await look();
  expect(mockFill).toHaveBeenCalledTimes(2);

  act(() => mockSetIsEmpty(true));
  // Only the change from false to true matters, not the value itself.
  mockReload = true;
  // The description changes as well because the component is memoised: with equal props it would
  // not render and would miss the new reload value.
  rerender(<ProductShowcase props={{ ...groceries, description: 'Otra' }} />);
  await look();
  expect(mockFill).toHaveBeenCalledTimes(3);
});

test('the most popular shelf keeps its title without products, and is seen as a whole', async () => {
  await open({ text: 'Los más populares', isMostPopular: true, analyticsTag: 'Most Popular' });
  // The same call that hides an ordinary shelf has no effect on this one.
  act(() => mockSetIsEmpty(true));
  expect(screen.getByRole('header', { name: 'Los más populares' })).toBeVisible();
  expect(events()).toEqual([['af_Most_Popular_view_v3', {}]]);
});

test('a tab fills the shelf with products of its own', async () => {
  const collections = [
    { text: 'Moda', type: 'department', value: 'moda' },
    { text: 'Ofertas', type: 'collection', value: '7' },
  ];
  await open({ ...groceries, collections });
  expect(screen.queryByRole('link')).toBeNull();
  fireEvent.press(screen.getByRole('tab', { name: 'Ofertas' }));
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Ofertas');
  // The first tab is chosen from the start, so 'moda' is filled before the press and '7' after it.
  expect(mockFill.mock.calls).toEqual([['moda'], ['7']]);

  // With categories set as well, a shelf with tabs draws nothing.
  render(<ProductShowcase props={{ ...groceries, collections, categories: true }} />);
  expect(screen.toJSON()).toBeNull();
});
