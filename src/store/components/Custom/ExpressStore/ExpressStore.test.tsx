import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';

import type { BlockNode } from '@/framework/documents';
import { GlobalStateContext } from '@/framework/machines/GlobalStateContext';
import { startMachines } from '@/framework/machines/stateMachines';
import { createLinking } from '@/framework/navigation/createLinking';
import { linkTo } from '@/framework/navigation/linkTo';
import { StyleguideProvider } from '@/framework/styles/StyleguideProvider';
import { useCartStore } from '@/state/cart/useCartStore';
import { rice } from '@/state/catalog/cardFixtures';
import { machine } from '@/state/machines/machine';
import { machineActions } from '@/state/machines/machineActions';
import { openExpress } from '@/state/store/testing/openExpress';
import { Text } from '@/store/components/common/primitives';

import { ButtonPLPVrumo } from './ButtonPLPVrumo';
import { IfVrumo } from './IfVrumo';
import { MostWantedSearchVrumo } from './MostWantedSearchVrumo';
import { StoreLink } from './StoreLink';
import { TitleVrumo } from './TitleVrumo';

jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 0, bottom: 0, left: 0, right: 0 }),
}));
jest.mock('@/framework/navigation/linkTo', () => ({ linkTo: jest.fn() }));
const mockChangeStore = jest.fn<Promise<boolean>, [boolean, boolean]>();
jest.mock('@/state/store/useChangeStore', () => ({
  useChangeStore: () => ({ changeStore: mockChangeStore }),
}));

const ui = { words: ({ text }: { text: string }) => <Text>{text}</Text> };
const config = {
  theme: {},
  styles: {},
  CustomComponents: {},
  sharedComponents: { ui, icons: {}, utils: {} },
} as any;
const words = (text: string): BlockNode => ({ componentName: 'words', text });

let host: ReturnType<typeof startMachines>;
const enter = (store: object) => host.send('settingsStore', { type: 'SWITCH_STORE', ...store });

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.clearAllMocks();
  host = startMachines({ machine, machineActions });
  openExpress();
});

const Phone = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={{} as any}>
    <GlobalStateContext value={host}>
      <StyleguideProvider config={config}>{children}</StyleguideProvider>
    </GlobalStateContext>
  </NavigationContext>
);
const draw = (piece: ReactElement) => render(piece, { wrapper: Phone });
const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);

test.each<[BlockNode, string[], string[]]>([
  [{ children: [words('15 min')], childrenNotVrumo: [words('hoy')] }, ['15 min'], ['hoy']],
  [{ children: [words('15 min')], props: { False: [words('hoy')] } }, ['15 min'], ['hoy']],
  [{ childrenNotVrumo: [], props: { False: [words('hoy')] } }, [], []],
])('%j shows in each store what is meant for it', (node, express, main) => {
  draw(<IfVrumo {...node} />);
  expect(shown()).toEqual(main);
  act(() => void enter({ vrumo: true }));
  expect(shown()).toEqual(express);
});

test.each([
  ['/home/my-profile/orders', '/vrumo/my-profile', '/home/my-profile/orders'],
  ['/home', '/home', '/home'],
  [7, 7, 7],
])('a link to %s leads in the express store to %s', (href, express, main) => {
  draw(<StoreLink props={{ href: href as string }}>{[words('Mi cuenta')]}</StoreLink>);
  const follow = () => fireEvent.press(screen.getByText('Mi cuenta'));
  follow();
  act(() => void enter({ vrumo: true }));
  follow();
  expect(jest.mocked(linkTo).mock.calls).toEqual([[main], [express]]);
});

test('the express home tells the search what most people look for, once', () => {
  const send = jest.spyOn(host, 'send');
  const tell = (terms?: string[]) => draw(<MostWantedSearchVrumo props={{ terms }} />).unmount();
  const known = () => host.read('topSearches')?.context.suggestionsVrumo;
  host.send('topSearches', { type: 'OPEN_SEARCH' });
  send.mockClear();
  tell(['Hielo', 'Cerveza']);
  tell(['Hielo', 'Cerveza']);
  expect(send).toHaveBeenCalledTimes(1);
  tell(['Cerveza', 'Hielo']);
  tell();
  expect(known()).toEqual(['Cerveza', 'Hielo']);
});

test('a title that is not active leaves no line behind', () => {
  draw(<TitleVrumo props={{ title: 'Tienda Vrumo', description: 'En tiempo récord' }} />);
  expect(screen.toJSON()).toBeNull();
});

describe('the way from a card to the express store', () => {
  const withUnits = (units: number) =>
    useCartStore.setState({ items: units ? [{ id: '1', uniqueId: 'A', quantity: units }] : [] });
  const { getStateFromPath } = createLinking({
    rootType: 'Stack',
    initialRouteName: 'product',
    screens: { product: { type: 'Component', path: 'product/:slug?/p/:sku?/:vrumo?' } },
  });
  const opened = () =>
    jest
      .mocked(linkTo)
      .mock.calls.map(([path]) =>
        JSON.parse(JSON.stringify(getStateFromPath(path)!.routes[0]!.params)),
      );
  const tap = (name: RegExp) => act(async () => fireEvent.press(screen.getByText(name)));

  beforeEach(() => {
    mockChangeStore.mockImplementation(async () => enter({ vrumo: true }));
    withUnits(0);
  });

  test.each([
    ['default', { slug: 'arroz', sku: 'Color:#000000&Talla:M/L&quantity:7', from: 'norvanta' }],
    ['cart', { slug: 'arroz', from: 'norvanta' }],
  ])('opens the product there (%s)', async (variant, params) => {
    const product = { ...rice, slug: '/arroz/p', isVrumo: true };
    draw(<ButtonPLPVrumo Style={{}} variant={variant} product={product} />);
    await tap(/15min/);
    expect(mockChangeStore.mock.calls).toEqual([[false, true]]);
    expect(opened()).toEqual([params]);
    expect(screen.toJSON()).toBeNull();
  });

  test('asks first when there is a cart to lose, and opens nothing where the store stays', async () => {
    withUnits(1);
    mockChangeStore.mockResolvedValue(false);
    draw(<ButtonPLPVrumo Style={{}} product={rice} />);
    await tap(/15min/);
    await tap(/^Permanecer en/);
    expect(mockChangeStore).not.toHaveBeenCalled();
    await tap(/15min/);
    await tap(/^Ir a la tienda/);
    expect(mockChangeStore).toHaveBeenCalledTimes(1);
    expect(linkTo).not.toHaveBeenCalled();
    screen.getByText(/15min/);
  });
});
