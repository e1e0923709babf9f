import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';

import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { BlockNode } from '@/framework/documents';
import { GlobalStateContext } from '@/framework/machines/GlobalStateContext';
import { startMachines } from '@/framework/machines/stateMachines';
import { linkTo } from '@/framework/navigation/linkTo';
import { StyleguideProvider } from '@/framework/styles/StyleguideProvider';
import { rice } from '@/state/catalog/cardFixtures';
import { machine } from '@/state/machines/machine';
import { machineActions } from '@/state/machines/machineActions';
import { expressHours } from '@/state/store/testing/expressHours';
import { openExpress } from '@/state/store/testing/openExpress';
import { Text } from '@/store/components/common/primitives';

import { BenefitsPDP } from './BenefitsPDP';
import { ButtonPDPVrumo } from './ButtonPDPVrumo';
import { IfVrumo } from './IfVrumo';
import { MostWantedSearchVrumo } from './MostWantedSearchVrumo';
import { StoreLink } from './StoreLink';
import { TitleVrumo } from './TitleVrumo';

jest.mock('@/framework/navigation/linkTo', () => ({ linkTo: jest.fn() }));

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

const listeners: Record<string, () => void> = {};
const screenInFront = {
  isFocused: () => true,
  addListener(event: string, listener: () => void) {
    listeners[event] = listener;
    return () => {};
  },
} as any;
const leaveAndComeBack = () => ['blur', 'focus'].forEach((event) => listeners[event]!());

const Phone = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={screenInFront}>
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

const publish = (context: object) => void useCmsConfigStore.setState({ context: context as any });

test('a product page offers the way to the express store while that sells, as it was when the page came up', () => {
  const isOffered = () => screen.queryByText('Ver en') !== null;
  draw(<ButtonPDPVrumo Style={{}} product={rice} />);
  const offered = [isOffered()];
  for (const context of [
    {},
    expressHours(),
    { ...expressHours(), configVrumo: { availableVrumoCMS: false } },
  ]) {
    act(() => publish(context));
    offered.push(isOffered());
    act(leaveAndComeBack);
    offered.push(isOffered());
  }
  expect(offered).toEqual([true, true, false, false, true, true, false]);
});

test('nobody in the express store is offered the way there', () => {
  enter({ vrumo: true });
  draw(<ButtonPDPVrumo Style={{}} product={rice} />);
  expect(screen.toJSON()).toBeNull();
});

test.each([
  [expressHours('07:00', '21:00').pdpBenefits[1].dateShow, '7am - 9pm'],
  [{}, '24/7 horas'],
  [undefined, '24/7 horas'],
])('the second benefit tells the hours of today, if there are any', (dateShow, hours) => {
  const pay = { image: 'card.png', text: 'Sólo pago', textTitle: 'en línea', dateShow };
  publish({ pdpBenefits: [pay, { text: 'Servicio', textTitle: '24/7 horas', dateShow }] });
  draw(<BenefitsPDP style={{}} />);
  expect(shown()).toEqual(['Sólo pago', 'en línea', 'Servicio', hours]);
});
