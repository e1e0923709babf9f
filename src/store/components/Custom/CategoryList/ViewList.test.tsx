import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { logAttributionEvent } from '@/device/attribution';
import { onBackPress } from '@/device/backButton';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';

import { CategoryList } from './CategoryList';

let mockFocus: () => void;
jest.mock('@react-navigation/native', () => {
  const { useEffect, useState } = jest.requireActual('react');
  return {
    ...jest.requireActual('@react-navigation/native'),
    /** Each focus runs the effects anew; the first comes with the mounting. */
    useFocusEffect: (effect: () => void) => {
      const [times, setTimes] = useState(0);
      useEffect(() => {
        const others = mockFocus;
        mockFocus = () => (others?.(), setTimes((n: number) => n + 1));
      }, []);
      useEffect(effect, [effect, times]);
    },
  };
});
const mockLinkTo = jest.fn();
let mockSettings = [{ active: true }, { active: false }];
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    Navigation: { linkTo: mockLinkTo },
    StateMachine: { getData: () => ({ context: { settings: mockSettings } }) },
  }),
}));
jest.mock('@/device/attribution', () => ({ logAttributionEvent: jest.fn(async () => 'ok') }));
jest.mock('@/device/backButton', () => ({ onBackPress: jest.fn(() => jest.fn()) }));

const mockLeaveClosedStore = jest.fn(async () => false);
jest.mock('@/state/storeSwitch/useChangeStore', () => {
  const ways = { leaveClosedStore: () => mockLeaveClosedStore() };
  return { useChangeStore: () => ways };
});

/** What stands around the menu shows its props in the place of itself. */
function mockShown(kind: string) {
  const { Text } = jest.requireActual('react-native');
  return function Shown({ props = {} }) {
    return <Text>{`${kind} ${JSON.stringify(props)}`}</Text>;
  };
}
jest.mock('../HeaderCustom/HeaderCustom', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    HeaderCustom: ({ props: { headerTitle, iconNameLeft, logicBack } }: any) => (
      <>
        <Text accessibilityRole="header">{headerTitle}</Text>
        {iconNameLeft ? <Text onPress={logicBack}>Volver</Text> : null}
      </>
    ),
  };
});
jest.mock('../SearchInput/SearchInputComponent', () => ({
  SearchInputComponent: mockShown('search'),
}));
jest.mock('../SearchInput/SearchInputVrumo', () => ({ SearchInputVrumo: mockShown('search') }));
jest.mock('../Slider/BenefitsPLP', () => ({ BenefitsPLP: mockShown('benefits') }));
jest.mock('../ProductShowcase/ProductShowcase', () => ({ ProductShowcase: mockShown('shelf') }));
jest.mock('../ProductShowcase/ProductPersonalizeRecommender', () => ({
  ProductPersonalizeRecommender: mockShown('recommended'),
}));

const shelf = {
  name: 'Arepas',
  status: true,
  department: 'supermercado',
  category: 'desayuno',
  subCategory: 'arepas',
  path: 'plp-search/supermercado/desayuno/arepas',
};
const withoutPath = { name: 'Granola', status: true };
const breakfast = {
  name: 'Desayuno',
  status: true,
  levelType: 'listshowcase',
  children: [shelf, withoutPath],
};
const pantry = { name: 'Despensa', status: true, path: 'plp-search/supermercado/despensa' };
const brand = {
  name: 'Marca & más',
  status: true,
  type: 'department',
  levelType: 'directaccess',
  path: 'plp-search/?collection=7',
  image: 'a.png',
};
const market = {
  name: 'Supermercado',
  status: true,
  type: 'department',
  typeAdd: 'categories',
  analyticsTag: 'menu uno',
  children: [breakfast, pantry],
};
const configuration = {
  megaMenu: { departments: [market, brand, { ...brand, name: 'Sin ruta', path: ' ' }] },
  megaMenuVrumo: { departments: [{ ...market, typeAdd: 'subcategories', children: [shelf] }] },
  configMostPopular: { showMostPopularCategories: true, text: 'Los más populares' },
  configRecommender: { showRecommenderForYouCategories: true },
};

const configure = (context: object | null) =>
  act(() => {
    useCmsConfigStore.setState({ context });
  });
const title = () => screen.getByRole('header').props.children;
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const events = () => jest.mocked(logAttributionEvent).mock.calls;
const eventNames = () => events().map(([name]) => name);

beforeEach(() => {
  jest.clearAllMocks();
  mockFocus = () => {};
  mockSettings = [{ active: true }, { active: false }];
  configure(configuration);
  render(<CategoryList props={{ style: 'category-list' }} />);
});

test('leads down to the shelves, and back by the header or the phone', () => {
  expect(onBackPress).not.toHaveBeenCalled();
  press('Supermercado');
  expect(title()).toBe('Supermercado');
  press('Desayuno');
  expect(title()).toBe('Desayuno');
  expect(screen.getAllByText(/^shelf .*"(Los más populares|Arepas)"/)).toHaveLength(2);
  // Where nothing is recommended, the first shelf is filled from the whole category.
  expect(screen.getByText(/^shelf .*Los más populares/)).not.toHaveTextContent(/subCategory/);
  expect(screen.getByText(/^recommended .*"filterLevel":"L3"/)).toBeTruthy();

  fireEvent.press(screen.getByText('Volver'));
  expect(title()).toBe('Supermercado');
  act(() => jest.mocked(onBackPress).mock.lastCall![0]());
  expect(title()).toBe('Categorías');
  expect(screen.queryByText('Volver')).toBeNull();
});

test('opens a list at once where the content team says so', () => {
  press('Marca & más');
  expect(mockLinkTo.mock.calls).toEqual([
    ['/plp-search/?collection=7&name=Marca%20%26%20m%C3%A1s'],
  ]);
  expect(title()).toBe('Categorías');
});

test('an entry without subcategories opens the list of its category', () => {
  press('Sin ruta');
  expect(mockLinkTo).toHaveBeenLastCalledWith('/plp-search/?term=Sin%20ruta&name=Sin%20ruta');
  expect(title()).toBe('Categorías');

  press('Supermercado');
  press('Despensa');
  expect(mockLinkTo).toHaveBeenLastCalledWith('/plp-search/supermercado/despensa?name=Despensa');
  expect(title()).toBe('Supermercado');
});

test('chips open the whole lists of the shelves', () => {
  press('Supermercado');
  press('Desayuno');
  fireEvent.press(screen.getByRole('link', { name: 'Arepas' }));
  fireEvent.press(screen.getByRole('link', { name: 'Granola' }));
  expect(mockLinkTo.mock.calls).toEqual([
    [`/${shelf.path}?name=Arepas`],
    ['/plp-search/?term=Granola&name=Granola'],
  ]);
  screen.getByText(/^shelf .*"redirecTo":"plp-search\/\?term=Granola"/);
});

test('begins anew with the menu of the store each time that it comes to the front', () => {
  press('Supermercado');
  mockSettings = [{ active: false }, { active: true }];
  act(() => mockFocus());
  expect(title()).toBe('Categorías');
  expect(screen.getByText(/^search .*"\/vrumo\/plp-search/)).toBeTruthy();
  press('Supermercado');
  expect(screen.getByText(/^benefits/)).toBeTruthy();
  expect(screen.getByText(/^recommended .*"filterLevel":"L2"/)).toBeTruthy();
});

test('its shelves sell nothing of an express store that has closed', async () => {
  mockLeaveClosedStore.mockResolvedValueOnce(true);
  await act(async () => mockFocus());
  expect(mockLinkTo.mock.calls).toEqual([['/home']]);
});

test('reports visits, levels and what was pressed', () => {
  press('Marca & más');
  press('Supermercado');
  expect(eventNames()).toEqual([
    'af_tab_categories_click_v3',
    'af_megamenu_categories_one_view_v3',
    'af_megamenu_Marca & más_click_v3',
    'af_menu_uno_click_v3',
    'af_megamenu_categories_two_view_v3',
  ]);
  expect(events()[2]![1]).toEqual({
    af_value: brand.path,
    af_type: 'directaccess',
    af_image_url: 'a.png',
    af_current_level: 'department',
  });
  expect(events()[3]![1]).toMatchObject({ af_value: 'Supermercado', af_type: 'categories' });

  jest.clearAllMocks();
  act(() => mockFocus());
  act(() => mockFocus());
  expect(eventNames()).toEqual([
    'af_tab_categories_click_v3',
    'af_megamenu_categories_one_view_v3',
    'af_tab_categories_click_v3',
  ]);
});

test('waits for the configuration, and says so when it holds no menu', () => {
  configure(null);
  expect(screen.getByRole('progressbar')).toBeTruthy();
  configure({});
  expect(screen.getByText('Pronto habrá productos aquí')).toBeTruthy();
});
