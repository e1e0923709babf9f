import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

import { logAttributionEvent } from '@/device/attribution';
import { windowSize } from '@/device/window';

import { CategoryList } from './CategoryList';
import { CategoryListSlider } from './CategoryListSlider';
import { NormalizeSubcategories } from './NormalizeSubcategories';

const mockLinkTo = jest.fn();
let mockSettings = [{ active: true }, { active: false }];
let mockParams: object | undefined;
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    Navigation: { linkTo: mockLinkTo, route: () => ({ params: mockParams }) },
    StateMachine: { getData: () => ({ context: { settings: mockSettings } }) },
  }),
}));
const mockUseCategorySearch = jest.fn();
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: { useCategorySearch: mockUseCategorySearch } }),
}));
jest.mock('@/device/attribution', () => ({ logAttributionEvent: jest.fn(async () => 'ok') }));
const mockPrefersLessMotion = jest.fn(() => false);
jest.mock('@/device/motion', () => ({
  ...jest.requireActual('@/device/motion'),
  prefersLessMotion: () => mockPrefersLessMotion(),
}));
/** Everything is in view at once. */
jest.mock('@/store/components/common/InView/measure', () => ({
  measure: async () => ({ x: 0, y: 0, width: 360, height: 100 }),
}));
jest.useFakeTimers();
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
beforeEach(() => jest.clearAllMocks());

const node = (name: string, children: object[] = []) => ({ id: name, name, slug: '', children });
const tree = [
  node('SUPERMERCADO', [
    node('Despensa', [node('Aceites'), node('Harinas & más')]),
    node('Frutas y Verduras', [node('Frutas')]),
  ]),
  node('MUNDO DEL BEBÉ', [node('Pañales')]),
] as any;

test.each([
  [{ department: 'supermercado' }, 'supermercado', ['Despensa', 'Frutas y Verduras']],
  [{ department: 'mundo-del-bebe' }, 'mundo-del-bebe', ['Pañales']],
  [
    { department: 'supermercado', category: 'frutas-y-verduras' },
    'supermercado/frutas-y-verduras',
    ['Frutas'],
  ],
  [
    { department: 'supermercado', category: 'Despensa', subCategory: 'aceites' },
    'supermercado/Despensa/aceites',
    ['Aceites', 'Harinas & más'],
  ],
  [{ department: 'moda', subCategory: 'aceites' }, 'moda', undefined],
  [{}, '', undefined],
])('%j can be narrowed down', (place, path, names) => {
  const found = NormalizeSubcategories(tree, place);
  expect([found.path, found.data?.map(({ name }) => name)]).toEqual([path, names]);
});

describe('the chips of a list', () => {
  const props = { context: 'useCategorySearch', redirectToSubcategory: '/plp-search/{term}' };

  test('mark where the customer is and open what lies beside it', async () => {
    mockUseCategorySearch.mockResolvedValue({ CategorySearch: tree });
    mockParams = { department: 'supermercado', category: 'despensa', subCategory: 'aceites' };
    const { rerender } = render(<CategoryListSlider props={props} />);
    await wait(0);
    const current = screen
      .getAllByRole('link')
      .map((chip) => chip.props.accessibilityState.selected);
    expect(current).toEqual([true, false]);
    fireEvent.press(screen.getByText('Harinas & más'));
    mockParams = { department: 'supermercado' };
    rerender(<CategoryListSlider props={{ ...props }} />);
    fireEvent.press(screen.getByText('Despensa'));
    expect(mockLinkTo.mock.calls).toEqual([
      ['/plp-search/supermercado/despensa/Harinas%20%26%20m%C3%A1s', { replace: true }],
      ['/plp-search/supermercado/Despensa', { replace: true }],
    ]);
    expect(mockUseCategorySearch).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['main', '/plp-search/supermercado/Despensa'],
    ['express', '/vrumo/plp-search/supermercado/Despensa'],
  ])("open the %s store's list where the node names none", async (store, path) => {
    mockSettings = [{ active: store === 'main' }, { active: store === 'express' }];
    mockUseCategorySearch.mockResolvedValue({ CategorySearch: tree });
    mockParams = { department: 'supermercado' };
    render(<CategoryListSlider props={{ context: 'useCategorySearch' }} />);
    await wait(0);
    fireEvent.press(screen.getByText('Despensa'));
    expect(mockLinkTo).toHaveBeenCalledWith(path, { replace: true });
  });

  test('move so that the current one is in view', async () => {
    const scrollTo = jest.spyOn(ScrollView.prototype as any, 'scrollTo').mockImplementation();
    mockUseCategorySearch.mockResolvedValue({ CategorySearch: tree });
    mockParams = { department: 'supermercado', category: 'despensa', subCategory: 'harinas-mas' };
    const { rerender } = render(<CategoryListSlider props={props} />);
    await wait(0);
    const { width } = windowSize();
    screen
      .getAllByRole('link')
      .forEach((chip, index) =>
        fireEvent(chip, 'layout', { nativeEvent: { layout: { x: index * width, width: 100 } } }),
      );
    mockParams = { ...mockParams, subCategory: 'aceites' };
    rerender(<CategoryListSlider props={{ ...props }} />);
    expect(scrollTo.mock.calls).toMatchObject([[{ x: width / 2 + 50 }], [{ x: 0 }]]);
  });

  test.each([null, {}, { CategorySearch: [] }])('are none with the answer %j', async (answer) => {
    mockUseCategorySearch.mockResolvedValue(answer);
    render(<CategoryListSlider props={props} />);
    await wait(0);
    expect(screen.queryByRole('link')).toBeNull();
  });
});

describe('the carousel', () => {
  const item = (name: string, href: string, more?: object) => ({
    name,
    href,
    status: true,
    urlImage: `${name}.png`,
    analyticsTag: `Banner ${name}`,
    ...more,
  });
  const red = item('Precios rojos', 'plp-search/?collection=13361');
  const data = [
    item('Licores', 'plp-search/supermercado/licores'),
    item('Oculta', '', { status: false }),
    item('Sin estado', '', { status: undefined }),
    red,
  ];
  const carousel = (props?: object) => (
    <CategoryList props={{ isSlider: true, data, analyticsTag: 'Slider Categories', ...props }} />
  );

  test.each([
    ['main', '/plp-search/supermercado/licores', '/plp-search/?collection=13361'],
    ['express', '/vrumo/plp-search/supermercado/licores', '/vrumo/plp-search/?collection=13361'],
  ])('shows what is switched on, and opens it in the %s store', (store, plain, collection) => {
    mockSettings = [{ active: store === 'main' }, { active: store === 'express' }];
    render(carousel());
    screen.getAllByRole('link').forEach((link) => fireEvent.press(link));
    expect(mockLinkTo.mock.calls).toEqual([[plain], [`${collection}&name=Precios%20rojos`]]);
  });

  test('reports once that it was seen, and what was pressed', async () => {
    render(carousel({ data: [red, { ...red, name: 'Sin imagen', urlImage: undefined }] }));
    await wait(100);
    await wait(100);
    screen.getAllByRole('link').forEach((link) => fireEvent.press(link));
    expect(jest.mocked(logAttributionEvent).mock.calls).toEqual([
      ['af_Slider_Categories_view_v3', {}],
      [
        'af_Banner_Precios_rojos_click_v3',
        { af_value: red.href, af_type: 'collection', af_image_url: 'Precios rojos.png' },
      ],
    ]);
  });

  test("keeps its items unless the platform's categories take their place", async () => {
    mockUseCategorySearch.mockResolvedValueOnce(null).mockResolvedValueOnce({ CategorySearch: [] });
    render(carousel({ context: 'useCategorySearch' }));
    await wait(0);
    expect(screen.getAllByRole('link')).toHaveLength(2);
    render(carousel({ context: 'useCategorySearch' }));
    await wait(0);
    expect(screen.queryByRole('link')).toBeNull();
  });

  test('moves on by itself, but not for who wants less motion', async () => {
    const scrollTo = jest.spyOn(ScrollView.prototype as any, 'scrollTo').mockImplementation();
    render(carousel({ autoplay: true }));
    await wait(6000);
    expect(scrollTo).toHaveBeenCalledTimes(3);
    mockPrefersLessMotion.mockReturnValue(true);
    await wait(6000);
    expect(scrollTo).toHaveBeenCalledTimes(3);
  });
});
