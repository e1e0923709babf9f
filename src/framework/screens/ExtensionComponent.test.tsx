import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { touchWatcher } from '@/device/touch';

import type { BlockNode, Blocks, JsonRecord, ScreenBlock, SharedComponents } from '../documents';
import { StyleguideProvider } from '../styles/StyleguideProvider';
import { reportError } from '../telemetry/reportError';

import { EngineProvider } from './EngineProvider';
import { ExtensionComponent } from './ExtensionComponent';
import { useExtension } from './ExtensionProvider';
import { useChildren } from './useChildren';
import { useLastingScreen } from './useCurrentBlock';

jest.mock('../telemetry/reportError', () => ({ reportError: jest.fn() }));
/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`. This one is read when a screen calls `useHookCompiler`, by which time
 * it has its value.
 */
const mockCompile = jest.fn();
jest.mock('../commerce/useOmniHook', () => ({ useHookCompiler: () => mockCompile }));

function Title({ props }: BlockNode) {
  return <Text>{String(props?.text)}</Text>;
}
function Group(node: BlockNode) {
  return <View>{useChildren(node)}</View>;
}
function HookNames() {
  return <Text>{`hooks: ${Object.keys(useExtension().hooks)}`}</Text>;
}
function Broken(): null {
  throw new Error('Sin datos');
}
/**
 * Counts the renders of `Counter`, and makes it fail where a test has this mock throw.
 */
const draws = jest.fn();
function Counter() {
  const [taps, setTaps] = useState(0);
  draws();
  return <Text onPress={() => setTaps(taps + 1)}>{`taps: ${taps}`}</Text>;
}
/**
 * Holds its screen as it is through `useLastingScreen`, with a counter beside it.
 */
function Code() {
  useLastingScreen();
  return <Counter />;
}

const ui = {
  default: View,
  title: Title,
  group: Group,
  'hook-names': HookNames,
  broken: Broken,
  counter: Counter,
  code: Code,
};
/**
 * The roles matter when content fails: a `group` only holds other nodes and `hook-names` is
 * furniture, so neither counts as content that is left. `title`, `counter` and `broken` have no
 * role and do count.
 */
const styleguide = {
  theme: { spacing: [], fontSize: [], fonts: {}, palette: { type: 'main' } },
  styles: {},
  CustomComponents: {},
  sharedComponents: {
    ui,
    roles: { default: 'holder', group: 'holder', 'hook-names': 'furniture' },
    onEveryScreen: () => <View testID="companion" />,
    icons: { Exit: () => null },
    utils: {},
  } satisfies SharedComponents,
};
const routes = { rootType: 'Stack', initialRouteName: 'home', screens: {} };
const rawHooks = { hooks: [{ name: 'useSearch', exec: [] }] };
const navigation = { setOptions: jest.fn() };
const route = { name: 'home' };

/**
 * The route is called `home`, and its block lies under `store.home`. Each call makes new objects,
 * so a rerender never passes by identity alone.
 */
const app = (blocks: Blocks, options?: JsonRecord) => (
  <StyleguideProvider config={styleguide}>
    <EngineProvider data={{ blocks, routes, rawHooks }}>
      <ExtensionComponent
        navigation={navigation}
        route={route}
        screenProps={{ type: 'Component', options }}
      />
    </EngineProvider>
  </StyleguideProvider>
);
const title = (text: string) => ({ componentName: 'title', props: { text } });
const group = (...children: BlockNode[]) => ({ componentName: 'group', children });

/** What a release does differently hangs on this flag alone. */
const setRelease = (release: boolean) => Object.assign(globalThis, { __DEV__: !release });

let logged: jest.SpyInstance;
// The reset also takes away implementations, such as a compiler or a `draws` that throws, which
// would otherwise reach the next test. After it `mockCompile` returns undefined, which is enough
// where only the names of hooks are read.
beforeEach(() => {
  jest.resetAllMocks();
  logged = jest.spyOn(console, 'error').mockImplementation(() => {});
});
// The flag is global: left off, it would have the following tests run as a release.
afterEach(() => {
  setRelease(false);
  logged.mockRestore();
});

test('a screen draws its block and has the hooks that the block imports', () => {
  const children = [
    { componentName: '', testID: 'plain', children: [title('Mercado')] },
    { componentName: 'group', children: [{ componentName: 'hook-names' }] },
  ];
  const { rerender } = render(app({ 'store.home': { importContext: ['useSearch'], children } }));
  expect(screen.getByTestId('plain')).toHaveTextContent('Mercado');
  expect(screen.getByText('hooks: useSearch')).toBeVisible();

  rerender(app({ 'store.home': { children } }));
  expect(screen.getByText('hooks: ')).toBeVisible();
  expect(screen.getByTestId('companion')).toBeVisible();
  expect(logged).not.toHaveBeenCalled();
});

test('only a header whose icons run hooks of the screen needs a word from the screen, and only one', () => {
  const block = { 'store.home': { children: [] } };
  render(app(block, { title: 'Inicio', headerRightTitle: 'Ayuda' }));
  expect(navigation.setOptions).not.toHaveBeenCalled();

  const options = { title: 'Inicio', headerRightIconName: 'Exit', headerRightLogic: 'useLogout' };
  // The block changes between the two renders while the options stay equal, and still one call is
  // expected: a new document mustn't set the header again.
  render(app(block, options)).rerender(
    app({ 'store.home': { importContext: ['useSearch'], children: [] } }, options),
  );
  expect(navigation.setOptions.mock.calls).toEqual([
    [{ ...options, headerRight: expect.any(Function) }],
  ]);
});

test('a new document starts only those screens anew whose block differs', () => {
  const block = (text: string) => ({ children: [{ componentName: 'counter' }, title(text)] });
  const { rerender } = render(app({ 'store.home': block('Mercado') }));
  fireEvent.press(screen.getByText('taps: 0'));
  // Forgets the renders of the mount and of the tap, so that the check below sees only what the
  // new document causes.
  draws.mockClear();

  // The block of `home` is a new object with equal content, so blocks have to be compared by
  // content. The added cart concerns another screen.
  rerender(app({ 'store.home': block('Mercado'), 'store.cart': block('Carrito') }));
  expect(screen.getByText('taps: 1')).toBeVisible();
  expect(draws).not.toHaveBeenCalled();

  // Only the title differs, yet the counter is back at 0: the screen is mounted anew as a whole,
  // and state inside it is lost.
  rerender(app({ 'store.home': block('Tecnología') }));
  expect(screen.getByText('taps: 0')).toBeVisible();
});

test('who is busy on a screen has it start anew only once they leave it', () => {
  jest.useFakeTimers();
  const leave = jest.fn();
  const context = { isFocused: () => true, addListener: leave } as never;
  const home = (text: string) => (
    <NavigationContext value={context}>
      {app({ 'store.home': { children: [{ componentName: 'counter' }, title(text)] } })}
    </NavigationContext>
  );
  const { rerender } = render(home('Mercado'));
  // Puts the touch a second after the screen appeared, so that it counts as the customer being
  // busy with this screen.
  jest.advanceTimersByTime(1000);
  touchWatcher.onTouchStart?.({} as never);
  fireEvent.press(screen.getByText('taps: 0'));

  rerender(home('Tecnología'));
  expect(screen.getByText('taps: 1')).toBeVisible();
  // Calls the listener that was registered last, as navigation would when the customer leaves. It
  // changes state, hence `act`.
  act(() => leave.mock.lastCall[1]());
  expect(screen.getByText('Tecnología')).toBeVisible();

  // The customer hasn't touched the screen for 121 seconds and so no longer counts as busy: the
  // next block is drawn at once, without their leaving.
  jest.advanceTimersByTime(121_000);
  rerender(home('Moda'));
  expect(screen.getByText('Moda')).toBeVisible();
  jest.useRealTimers();
});

test('a screen that takes a code stays as it is until it is gone, also while another one covers it', () => {
  const listen = jest.fn();
  const context = { isFocused: () => false, addListener: listen } as never;
  const step = (text: string) => (
    <NavigationContext value={context}>
      <NavigationRouteContext value={{ key: 'step-1', name: 'step' }}>
        {app({ 'store.home': { children: [{ componentName: 'code' }, title(text)] } })}
      </NavigationRouteContext>
    </NavigationContext>
  );
  const { rerender, unmount } = render(step('Mercado'));
  rerender(step('Tecnología'));
  // The same call that renewed the busy screen in the test before must change nothing here.
  act(() => listen.mock.lastCall[1]());
  expect(screen.getByText('Mercado')).toBeVisible();
  unmount();
  // The route key is `step-1` again, so this also shows that the old block isn't kept for that key
  // once the screen is gone.
  render(step('Tecnología'));
  expect(screen.getByText('Tecnología')).toBeVisible();
});

// Names are matched by case: `title` is in the UI, `Title` isn't. The last two nodes break the
// type of a block, as a document from outside can, which is why the block is cast below.
describe.each<[string, unknown, string | RegExp]>([
  [
    'with an unknown component',
    { componentName: 'Title' },
    'El componente Title no existe en la UI.',
  ],
  ['whose component throws', { componentName: 'broken' }, 'Sin datos'],
  ['that is no record', null, 'El componente null no existe en la UI.'],
  ['whose children are no list', { componentName: 'group', children: 'x' }, /not a function/],
])('a node %s', (_, node, message) => {
  const block = { children: [title('before'), node, title('after')] } as ScreenBlock;

  test('shows its error while developing, amid the rest of the screen', () => {
    render(app({ 'store.home': block }));
    expect(screen.getByText('before')).toBeVisible();
    expect(screen.getByText(message)).toBeVisible();
    expect(screen.getByText('after')).toBeVisible();
    expect(logged).toHaveBeenCalled();
    expect(reportError).not.toHaveBeenCalled();
  });

  test('is left out of a release, and reported once', () => {
    setRelease(true);
    render(app({ 'store.home': block }));
    // Collects all the text on the screen, so that an error message or a notice left between the
    // two titles would fail the test.
    expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual([
      'before',
      'after',
    ]);
    expect(jest.mocked(reportError).mock.calls).toEqual([
      [expect.objectContaining({ segment: 'UI_COMPONENT_ERRORS' })],
    ]);
  });
});

const failureNotice = 'No pudimos mostrar esta pantalla.';

// A group that holds nothing, or only what failed, doesn't save the screen; a title inside a group
// does.
test.each<[string, boolean, BlockNode[]]>([
  ['its only content', true, [{ componentName: 'broken' }]],
  ['all of its content', true, [{ componentName: 'broken' }, { componentName: 'no-such-thing' }]],
  ['what a part of it holds', true, [group({ componentName: 'broken' }), group()]],
  ['some of its content', false, [{ componentName: 'broken' }, group(title('Mercado'))]],
])('when %s fails, the screen says that it can’t be shown: %s', (_, isLost, content) => {
  setRelease(true);
  // The furniture is there in each case. It doesn't count as content, and it goes too when the
  // notice takes the place of the screen.
  const children = [{ componentName: 'hook-names' }, ...content];
  render(app({ 'store.home': { children } }));
  expect(screen.queryByText(failureNotice) !== null).toBe(isLost);
  expect(screen.queryByText('hooks: ') !== null).toBe(!isLost);
});

test('a screen whose content failed draws it anew when it is tried again', () => {
  setRelease(true);
  let isBroken = true;
  // `isBroken` is read at each draw, so the same block can fail at first and succeed later without
  // a new document.
  jest.mocked(draws).mockImplementation(() => {
    if (isBroken) throw new Error('Sin datos');
  });
  render(app({ 'store.home': { children: [{ componentName: 'counter' }] } }));
  expect(screen.getByText('Ir a la tienda')).toBeVisible();

  // The first retry fails again and must lead back to the notice, with its button still working
  // for the second.
  fireEvent.press(screen.getByText('Volver a intentar'));
  expect(screen.getByText(failureNotice)).toBeVisible();
  isBroken = false;
  fireEvent.press(screen.getByText('Volver a intentar'));
  expect(screen.getByText('taps: 0')).toBeVisible();
});

test('who has tried a failed screen again gets a newer one as soon as it comes', () => {
  setRelease(true);
  jest.useFakeTimers();
  const context = {
    isFocused: () => true,
    canGoBack: () => false,
    addListener: jest.fn(),
  } as never;
  const home = (node: BlockNode) => (
    <NavigationContext value={context}>
      <NavigationRouteContext value={{ key: 'home-1', name: 'home' }}>
        {app({ 'store.home': { children: [node] } })}
      </NavigationRouteContext>
    </NavigationContext>
  );
  const { rerender } = render(home({ componentName: 'broken' }));
  jest.advanceTimersByTime(1000);
  // A touch like this one keeps a newer block waiting in the test of the busy customer. On a
  // failed screen there is nothing to lose, so the new block must appear without their leaving.
  touchWatcher.onTouchStart?.({} as never);
  fireEvent.press(screen.getByText('Volver a intentar'));
  rerender(home(title('Mercado')));
  expect(screen.getByText('Mercado')).toBeVisible();
  jest.useRealTimers();
});

test('a screen that fails whole can be tried again', () => {
  setRelease(true);
  // Compiling hooks happens for the screen and not for one node, so this error can't be left out
  // like a broken component: the whole screen fails.
  mockCompile.mockImplementation(() => {
    throw new Error('Sin conexión');
  });
  render(app({ 'store.home': { importContext: ['useSearch'], children: [title('Mercado')] } }));
  expect(screen.queryByText('Sin conexión')).toBeNull();
  expect(reportError).toHaveBeenCalledTimes(1);

  // Only the cause is taken away; no new document comes, so it is the press that has the screen
  // drawn again.
  mockCompile.mockReset();
  fireEvent.press(screen.getByText('Volver a intentar'));
  expect(screen.getByText('Mercado')).toBeVisible();
});

test('a screen without a block appears as soon as a document brings one', () => {
  // While developing, the missing block shows as an error. The rerender without any press proves
  // that this state isn't final.
  const { rerender } = render(app({}));
  expect(screen.getByText('useChildren error block not found')).toBeVisible();
  rerender(app({ 'store.home': { children: [title('Mercado')] } }));
  expect(screen.getByText('Mercado')).toBeVisible();
});
