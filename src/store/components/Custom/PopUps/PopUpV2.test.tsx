import { act, fireEvent, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { openUrl } from '@/device/links';
import { linkTo } from '@/framework/navigation/linkTo';
import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';
import type { CombinedProps } from '@/state/popUps/combinedParts';
import { Image } from '@/store/components/common/primitives';

import { PopUpV2 } from './PopUpV2';
import { cover, draw, press, send, shown, startPhone } from './testing/phone';

let mockAppState: string;
const mockListeners = new Set<() => void>();
jest.mock('@/device/appState', () => ({
  currentAppState: () => mockAppState,
  onAppStateChange(listener: () => void) {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));
let mockIsIphone = true;
jest.mock('@/device/modal/presentAnew', () => {
  const { presentAnew } = jest.requireActual('@/device/modal/presentAnew');
  return { presentAnew: async (...all: unknown[]) => mockIsIphone && presentAnew(...all) };
});
jest.mock('@/device/links', () => ({ openUrl: jest.fn(async () => {}) }));
jest.mock('@/framework/navigation/linkTo', () => ({ linkTo: jest.fn() }));
jest.mock('@/framework/telemetry/logMarketingEvent', () => ({ logMarketingEvent: jest.fn() }));

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2025-03-03T17:00:00Z') });
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.clearAllMocks();
  mockAppState = 'active';
  mockIsIphone = true;
  startPhone();
});

async function setAppState(state: string) {
  await act(async () => {
    mockAppState = state;
    mockListeners.forEach((tell) => tell());
  });
  await act(() => jest.advanceTimersByTimeAsync(1000));
}

const picture = { url: 'https://shop.example/a.png', width: 300, height: 400 };
const update: CombinedProps = {
  openWithUpdate: { active: true },
  typeOpenUpdate: 'active',
  enableCloseUpdate: true,
  imageBackgroundUpdate: picture,
};
const promotion: CombinedProps = {
  openWithPromo: { active: true },
  typeOpenPromo: 'active',
  enableClosePromo: true,
  imageBackgroundPromo: picture,
};
const lapsed: CombinedProps = {
  openWithUpdate: { beforeDate: '2025-03-03T16:59:00Z' },
  typeOpenUpdate: 'beforeDate',
};
const link = 'https://example.co/app';

test.each<[string, CombinedProps, inBothStores: string[]]>([
  ['an update and a promotion', { ...update, ...promotion }, ['Actualización', 'Actualización']],
  ['a promotion', promotion, ['Promoción', 'nothing']],
  ['one for both', { ...promotion, showVrumoPromo: true }, ['Promoción', 'Promoción']],
  ['an update that is over', { ...update, ...promotion, ...lapsed }, ['Promoción', 'nothing']],
  [
    'an update that only another system could follow',
    { ...update, enableCloseUpdate: false, buttonUpdate: { linkAndroid: link } },
    ['nothing', 'nothing'],
  ],
  [
    'an update about a page that the app lacks',
    { ...update, enableCloseUpdate: false, buttonUpdate: { linkIOS: 'novedades' } },
    ['nothing', 'nothing'],
  ],
  [
    'a promotion whose picture can’t be pressed',
    { ...promotion, enableClosePromo: false, buttonPromo: { link, text: 'Ver' } },
    ['nothing', 'nothing'],
  ],
])('each store shows what it may of %s', async (_, props, inBothStores) => {
  await draw(<PopUpV2 props={props} />);
  const inMain = shown() ?? 'nothing';
  await send('settingsStore', 'SWITCH_STORE', { vrumo: true });
  expect([inMain, shown() ?? 'nothing']).toEqual(inBothStores);
});

test.each([
  ['an update', 'Actualización', { ...update, enableCloseUpdate: false }],
  ['a promotion', 'Promoción', { ...promotion, enableClosePromo: false }],
])('the only way past %s may lie in its own nodes', async (_, name, props) => {
  const inGrid = (componentName: string) => [
    { componentName: 'grid', children: [{ componentName }] },
  ];
  for (const nodes of [[], inGrid('rich-text'), inGrid('store-icons'), inGrid('of-next-year')]) {
    await draw(<PopUpV2 props={props}>{nodes}</PopUpV2>);
    expect(shown()).toBeUndefined();
    screen.unmount();
  }
  await draw(<PopUpV2 props={props}>{[{ componentName: 'words', text: 'Ver listas' }]}</PopUpV2>);
  expect(shown()).toBe(name);
  screen.getByText('Ver listas');
});

test('what is closed stays so on the way to other screens, until the app comes back to the front', async () => {
  await draw(<PopUpV2 props={{ ...update, ...promotion }} />);
  await press('Cerrar');
  expect(shown()).toBe('Promoción');
  await press('Cerrar');
  expect(shown()).toBeUndefined();
  await cover(true);
  await cover(false);
  expect(shown()).toBeUndefined();

  await cover(true);
  await setAppState('background');
  await setAppState('active');
  expect(shown()).toBeUndefined();
  await cover(false);
  expect(shown()).toBe('Actualización');
});

test.each([
  ['an iPhone puts up again', true, 'Actualización'],
  ['other phones take down', false, undefined],
])('%s what was there before the background and is over by now', async (_, isIphone, after) => {
  mockIsIphone = isIphone;
  const props = { ...update, openWithUpdate: { beforeDate: '2025-03-03T17:30:00Z' } };
  await draw(<PopUpV2 props={{ ...props, typeOpenUpdate: 'beforeDate' }} />);
  await setAppState('background');
  jest.setSystemTime(new Date('2025-03-03T18:00:00Z'));
  await act(async () => {
    mockAppState = 'active';
    mockListeners.forEach((tell) => tell());
  });
  expect(shown()).toBeUndefined();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(shown()).toBe(after);
});

test.each<[string, CombinedProps, address: string, stays: boolean]>([
  ['outside', { buttonUpdate: { linkIOS: link } }, link, true],
  ['to a page', { buttonUpdate: { linkIOS: 'ofertas', typeLink: 'product' } }, '/ofertas', true],
  ['outside', { buttonPromo: { link } }, link, true],
  ['to a page', { buttonPromo: { link: 'ofertas' } }, '/ofertas', false],
  ['to a page', { buttonPromo: { link: 'ofertas' }, enableClosePromo: false }, '/ofertas', true],
  ['to a list', { buttonPromo: { link: 'x', typeLink: 'plp-search/' } }, 'plp-search/x', false],
])('a press on the picture leads %s with %j', async (_, props, address, stays) => {
  const isUpdate = !!props.buttonUpdate;
  await draw(<PopUpV2 props={{ ...(isUpdate ? update : promotion), ...props }} />);
  await press(isUpdate ? 'Ver la actualización' : 'Ver la promoción');
  expect([linkTo, openUrl].flatMap((open) => jest.mocked(open).mock.calls)).toEqual([[address]]);
  expect(shown() !== undefined).toBe(stays);
});

test('a picture as large as the screen leaves the system’s bars alone, and its cross below them', async () => {
  Dimensions.set({ window: { width: 390, height: 844, scale: 3, fontScale: 1 } });
  // A width that is none counts as the screen's.
  const imageBackgroundPromo = { ...picture, width: '100%' as 'full', height: 'full' as const };
  await draw(
    <SafeAreaInsetsContext value={{ top: 47, bottom: 34, left: 0, right: 0 }}>
      <PopUpV2 props={{ ...promotion, imageBackgroundPromo }} />
    </SafeAreaInsetsContext>,
  );
  const { width, height } = screen.UNSAFE_getByType(Image).props;
  expect(width).toBeCloseTo(0.9 * 390);
  expect(height).toBeCloseTo(0.9 * (844 - 47 - 34));
});

test('a promotion that is followed is counted', async () => {
  const buttonPromo = { link: 'plp-search/?collection=28831', analyticsTag: 'Hora del café' };
  await draw(<PopUpV2 props={{ ...promotion, buttonPromo }} />);
  await press('Ver la promoción');
  expect(jest.mocked(logMarketingEvent).mock.lastCall!.slice(0, 2)).toEqual([
    'af_Hora_del_café_click_v3',
    { af_value: buttonPromo.link, af_type: 'collection' },
  ]);
});

test('an update says what it is about, in the words of its own or of nodes, and is followed by its button', async () => {
  const props: CombinedProps = {
    ...update,
    titleUpdate: { text: 'Actualiza la app' },
    descriptionUpdate: { text: 'Es más rápida' },
    buttonUpdate: { text: 'Actualizar', textIOS: 'Ir a la tienda', linkIOS: link },
  };
  await draw(<PopUpV2 props={props} />);
  for (const text of ['Actualiza la app', 'Es más rápida']) screen.getByText(text);
  expect(screen.queryByLabelText('Ver la actualización')).toBeNull();
  fireEvent.press(screen.getByText('Ir a la tienda'));
  expect(openUrl).toHaveBeenCalledWith(link);

  screen.unmount();
  await draw(<PopUpV2 props={props}>{[{ componentName: 'words', text: 'Trae listas' }]}</PopUpV2>);
  screen.getByText('Trae listas');
  expect(screen.queryByText('Es más rápida')).toBeNull();
});
