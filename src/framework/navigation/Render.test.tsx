import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';

import { onUrl } from '@/device/links';

import type { RouteTree, StateMachines } from '../documents';
import { GlobalStateProvider } from '../machines/GlobalStateProvider';
import { useStateMachines } from '../machines/useStateMachines';
import type { ExtensionComponentProps } from '../screens/ExtensionComponent';
import { useHasBeenSeen } from '../screens/FirstSight';
import { useLastingScreen } from '../screens/useCurrentBlock';
import { drawAhead, linkTo, navigation, openPath } from './linkTo';
import { Render } from './Render';
import { useLinkTo } from './useLinkTo';

const tab = (path: string, title: string, more = {}) => ({
  type: 'Component',
  path,
  options: { title, tabBarIconName: 'Icon', ...more },
});

/**
 * The prefix `mock` lets the hoisted `jest.mock` factories below refer to this. `plp-search` is
 * there twice on purpose: as a tab of `main`, and as a root screen, whose parameters tell one list
 * from another.
 */
const mockRoutes: RouteTree = {
  rootType: 'Stack',
  initialRouteName: 'splash',
  prefixes: ['https://tienda.example', 'norvanta://'],
  screens: {
    splash: { type: 'Component', path: 'splash' },
    main: {
      type: 'Tab',
      path: 'home',
      options: { headerShown: false },
      screens: {
        home: tab('home', 'Tienda'),
        lists: tab('lists', 'Listas', { preventDefault: true }),
        profile: tab('my-profile', 'Mi cuenta', { lazy: false, unmountOnBlur: true }),
        'plp-search': tab('plp-search/:department?', 'Búsqueda', { tabBarItemHide: true }),
      },
    },
    other: {
      type: 'Tab',
      path: 'other',
      options: { headerShown: false },
      screens: { otherHome: tab('home', 'Otra'), otherLists: tab('lists', 'Sus listas') },
    },
    pay: { type: 'Component', path: 'pay' },
    auth: {
      type: 'Stack',
      path: 'auth',
      options: { headerShown: false },
      unMountIfIsAuthenticated: true,
      screens: {
        login: { type: 'Component', path: 'signin/classic' },
        code: { type: 'Component', path: 'signin/code' },
      },
    },
    'plp-search': { type: 'Component', path: 'plp-search/:department?/:category?/:collection?' },
  },
};

/**
 * The machine's name and its state `authorized` are what `Render` compares with the sign-in state
 * it was drawn with, so they can't be renamed here alone.
 */
const stateMachines: StateMachines = {
  machine: {
    authentication: {
      config: {
        id: 'authentication',
        initial: 'unauthorized',
        context: {},
        states: {
          unauthorized: { on: { LOGIN_SUCCESS: { target: 'authorized' } } },
          authorized: { on: { LOGOUT: { target: 'unauthorized' } } },
        },
      },
    },
  },
  machineActions: { authentication: {} },
};
/**
 * Set by the effect of `Sender`, so it can be called only after a render.
 */
let send: (type: string) => void;

function App() {
  return (
    <GlobalStateProvider stateMachines={stateMachines}>
      <Sender />
      <Render />
    </GlobalStateProvider>
  );
}
function Sender() {
  const machines = useStateMachines();
  useEffect(() => {
    send = (type) => void machines.send('authentication', { type });
  }, [machines]);
  return null;
}

/**
 * Has to be set before the render: the splash follows it in the effect of its mount.
 */
let mockSplashLink: string | undefined;
/** Each screen that was mounted, and then what became of it. */
let mockLife: string[];

/**
 * What makes `pay` differ from the other screens: the cases with a payment below rest on this hook
 * being called.
 */
function MockPayment() {
  useLastingScreen();
  return null;
}

/** Says which screen it is, and links on while it is being mounted, as the splash does. */
function MockScreen({ name, params }: { name: string; params?: object }) {
  const link = useLinkTo();
  const hasBeenSeen = useHasBeenSeen();
  // Kept apart from the effect for being seen, so that a screen drawn ahead logs that it is there,
  // and logs that it is seen only when it is opened.
  useEffect(() => {
    mockLife.push(`${name} is there`);
    return () => void mockLife.push(`${name} is gone`);
  }, [name]);
  useEffect(() => {
    if (hasBeenSeen) mockLife.push(`${name} is seen`);
  }, [name, hasBeenSeen]);
  useEffect(() => {
    if (name === 'splash' && mockSplashLink) link(mockSplashLink);
  }, [name, link]);
  // Empty parameters are left out: `/plp-search/?collection=123` has no department and gives
  // "plp-search 123".
  return <Text>{[name, ...Object.values(params ?? {}).filter(Boolean)].join(' ')}</Text>;
}

// This link is there at every start, like the address of a browser's page.
jest.mock('./launchLink', () => ({
  // With false here, `Render` hands every container after the first start the first route as its
  // initial state, and the link below is passed over.
  hasLaunchLink: () => false,
  takeLaunchLink: () => 'norvanta://home/my-profile',
}));
// Tests take the callback from the last call and play a link from outside with it.
jest.mock('@/device/links', () => ({ onUrl: jest.fn(() => () => {}) }));
jest.mock('../machines/snapshots', () => ({ saveSnapshot: jest.fn() }));
// The routes are read when the hook is called, not when the factory runs, since `mockRoutes` has
// no value yet at that time.
jest.mock('../screens/EngineProvider', () => ({ useEngine: () => ({ routes: mockRoutes }) }));
jest.mock('../styles/StyleguideProvider', () => {
  const sharedComponents = { icons: { Icon: () => null }, ui: {} };
  return { useStyleguide: () => ({ sharedComponents }) };
});
jest.mock('../screens/ExtensionComponent', () => ({
  ExtensionComponent: ({ route }: ExtensionComponentProps) => (
    <>
      {route.name === 'pay' && <MockPayment />}
      <MockScreen name={route.name} params={route.params} />
    </>
  ),
}));

/**
 * Matches the whole text, so "plp-search 123" isn't found in a longer one, and keeps looking for
 * up to four seconds while navigation settles.
 */
const shown = async (text: string) =>
  expect(await screen.findByText(text, {}, { timeout: 4000 })).toBeVisible();
const open = async (path: string, text: string) => {
  act(() => linkTo(path));
  await shown(text);
};

jest.useFakeTimers();

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  mockSplashLink = undefined;
  mockLife = [];
});

test('navigation starts at the launch link once, and at the first route ever after', async () => {
  const app = render(<App />);
  await shown('profile');

  // Either event turns the container's key, so a new one starts at the splash. The link at the end
  // of each round moves away from it again; without that, the next round couldn't tell a new start
  // from no change.
  for (const event of ['LOGIN_SUCCESS', 'LOGOUT']) {
    act(() => send(event));
    await shown('splash');
    expect(screen.queryByText('profile')).toBeNull();
    await open('/home/my-profile', 'profile');
  }

  // Unmounting doesn't reset what the module remembers, so the second app starts at the splash
  // although the launch link is still offered.
  app.unmount();
  render(<App />);
  await shown('splash');
  expect(screen.queryByText('profile')).toBeNull();
});

test('links open screens, whatever was open before', async () => {
  render(<App />);
  await shown('splash');
  await open('/home/my-profile', 'profile');
  await open('/home', 'home');
  expect(screen.getByLabelText('Tienda')).toBeVisible();
  expect(screen.queryByLabelText('Búsqueda')).toBeNull();
  await open('/home/plp-search/licores', 'plp-search licores');
  // This list is a tab of `main`, so the bar stays. The root screen of the same name, opened next,
  // covers the bar.
  expect(screen.getByLabelText('Tienda')).toBeVisible();
  // The same name elsewhere is another screen.
  await open('/plp-search/lacteos', 'plp-search lacteos');
  expect(screen.queryByLabelText('Tienda')).toBeNull();
  // A bare "%" before a space is no valid percent escape; the text must still reach the screen as
  // it was written.
  await open('/plp-search/?collection=123&name=Hasta 50% menos', 'plp-search 123 Hasta 50% menos');
  await open('/auth/signin/classic', 'login');
});

test('nobody goes back to the splash from a link that came during it', async () => {
  render(<App />);
  await shown('splash');
  const [hear] = jest.mocked(onUrl).mock.lastCall!;
  act(() => hear('norvanta://plp-search/lacteos'));
  await shown('plp-search lacteos');
  act(() => hear('norvanta://plp-search/licores'));
  await shown('plp-search licores');
  // The first link took the place of the splash and the second stands on the first. Had the splash
  // been kept, there would be three.
  expect(navigation.getRootState()!.routes).toHaveLength(2);
});

test('a list that is opened from another leads back to it; the one that is open stays', async () => {
  render(<App />);
  await shown('splash');
  await open('/plp-search/lacteos', 'plp-search lacteos');
  await open('/plp-search/?collection=123', 'plp-search 123');
  // The id is made of the parameters, here `[["collection","123"]]`, and equals that of the open
  // list. No third list is added, so two steps back reach the splash.
  await open('/plp-search/?collection=123', 'plp-search 123');
  act(() => navigation.goBack());
  await shown('plp-search lacteos');
  act(() => navigation.goBack());
  await shown('splash');
});

test('a list that takes the place of another is shown by the same screen', async () => {
  render(<App />);
  await shown('splash');
  await open('/plp-search/lacteos', 'plp-search lacteos');
  // The key tells whether the route was kept: a newly pushed list would have another one, even
  // with the same name.
  const { key } = navigation.getCurrentRoute()!;
  act(() => linkTo('/plp-search/licores', { replace: true }));
  await shown('plp-search licores');
  expect(navigation.getCurrentRoute()).toMatchObject({ key, path: '/plp-search/licores' });
  act(() => navigation.goBack());
  await shown('splash');
});

describe('tabs that open where others are open', () => {
  const paths = {
    tabs: '/home/home',
    others: '/other/home',
    list: '/plp-search/lacteos',
    nextList: '/plp-search/licores',
    pay: '/pay',
  };
  // Turns route names into the words of the table; a name that isn't listed, such as `pay`, stays
  // as it is.
  const names: Record<string, string> = { main: 'tabs', other: 'others', 'plp-search': 'list' };
  const open = () => navigation.getRootState()!.routes.map(({ name }) => names[name] ?? name);

  // A row holds its title, the places opened in turn, the options of the last link and the root
  // routes expected after it. With [tabs, pay, list], a plain link puts `others` on top; with
  // `replace` the list goes first, which leaves [tabs, pay, others].
  test.each<[string, (keyof typeof paths)[], { replace?: boolean }, string[]]>([
    ['take their place with all above', ['tabs', 'list', 'nextList'], {}, ['others']],
    ['also in place of the last one', ['tabs', 'list', 'nextList'], { replace: true }, ['others']],
    ['take that of the same ones too', ['others', 'list'], { replace: true }, ['others']],
    ['and all below', ['list', 'tabs'], { replace: true }, ['others']],
    ['leave a payment below', ['tabs', 'pay', 'list'], {}, ['tabs', 'pay', 'list', 'others']],
    [
      'and replace what covers it',
      ['tabs', 'pay', 'list'],
      { replace: true },
      ['tabs', 'pay', 'others'],
    ],
    ['replace a payment in front', ['tabs', 'pay'], { replace: true }, ['others']],
    ['leave what has no tabs below', ['list'], {}, ['list', 'others']],
    ['replace it', ['list', 'nextList'], { replace: true }, ['others']],
  ])('%s', async (_, before, options, after) => {
    render(<App />);
    await shown('splash');
    // The first place replaces the splash, so the root routes before the last link are exactly
    // those of the row.
    before.forEach((place, at) => act(() => linkTo(paths[place], { replace: at === 0 })));
    act(() => linkTo(paths.others, options));
    await shown('otherHome');
    expect(open()).toEqual(after);
  });

  test('do so for links from outside', async () => {
    render(<App />);
    await shown('splash');
    act(() => linkTo(paths.tabs, { replace: true }));
    act(() => linkTo(paths.list));
    const [hear] = jest.mocked(onUrl).mock.lastCall!;
    act(() => hear('norvanta://other/lists'));
    await shown('otherLists');
    expect(open()).toEqual(['others']);
  });
});

test('a step that takes the place of another leaves those before it', async () => {
  render(<App />);
  await open('/home', 'home');
  await open('/auth/signin/code', 'code');
  // Both steps lie in the nested stack `auth`. The login takes the place of the code, so one step
  // back leaves `auth` and reaches the tabs.
  act(() => linkTo('/auth/signin/classic', { replace: true }));
  await shown('login');
  act(() => navigation.goBack());
  await shown('home');
});

test('a link of a screen that is being mounted opens as soon as the navigator listens', async () => {
  mockSplashLink = '/home/my-profile';
  render(<App />);
  await shown('profile');
});

test('a link right after signing in or out opens in the navigation that starts then', async () => {
  render(<App />);
  await shown('splash');
  for (const [event, path, text] of [
    ['LOGIN_SUCCESS', '/home/my-profile', 'profile'],
    ['LOGOUT', '/auth/signin/classic', 'login'],
  ] as const) {
    // Both calls share one `act`, so the link comes while the old container is still mounted. The
    // machine's state and the container's `isAuth` differ at that moment, and the link has to wait
    // for the next container.
    act(() => {
      send(event);
      linkTo(path);
    });
    await shown(text);
    expect(navigation.getRootState()!.routes).toHaveLength(1);
  }
});

test('a link over another screen leads back to that one, also right after signing in', async () => {
  render(<App />);
  await open('/plp-search/lacteos', 'plp-search lacteos');
  // Taken before signing in, because the new container no longer knows what was open.
  const path = openPath()!;
  act(() => {
    send('LOGIN_SUCCESS');
    linkTo(path, { over: '/home' });
  });
  await shown('plp-search lacteos');
  act(() => navigation.goBack());
  await shown('home');
  // Going back took the list away and left the tabs alone: the splash of the new container isn't
  // below them.
  expect(navigation.getRootState()!.routes).toHaveLength(1);
});

test('a path without a screen changes nothing and says so', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const error = jest.spyOn(console, 'error').mockImplementation(() => {});
  render(<App />);
  act(() => send('LOGIN_SUCCESS'));
  await open('/home', 'home');

  act(() => linkTo('/nowhere'));
  expect(warn).toHaveBeenCalledTimes(1);
  // The route tree knows this path, but `auth` isn't built for a customer who is signed in, so the
  // navigation finds no screen to take the action.
  act(() => linkTo('/auth/signin/classic'));
  expect(error).toHaveBeenCalledTimes(1);
  await shown('home');
});

test('a tab opens its screen unless its press is kept from it', async () => {
  render(<App />);
  await open('/home', 'home');
  // `preventDefault` in the route's options gives this tab a listener that cancels its press, so
  // the bar doesn't navigate.
  fireEvent.press(screen.getByLabelText('Listas'));
  await shown('home');
  fireEvent.press(screen.getByLabelText('Mi cuenta'));
  await shown('profile');
});

test('a tab that unmounts on blur is there while it is open, covered or not', async () => {
  render(<App />);
  // A covered screen is hidden but still mounted, and the query would pass over it without this
  // option.
  const isThere = () => screen.queryByText('profile', { includeHiddenElements: true }) !== null;
  await open('/home', 'home');
  // The route says `lazy: false`, but `unmountOnBlur` overrules it: the tab isn't mounted before
  // it is opened.
  expect(isThere()).toBe(false);
  await open('/home/my-profile', 'profile');
  await open('/plp-search/lacteos', 'plp-search lacteos');
  expect(isThere()).toBe(true);
  await open('/home', 'home');
  expect(isThere()).toBe(false);
});

describe('a screen that is drawn ahead', () => {
  let takeAway: () => void;
  const splash = ['splash is there', 'splash is seen'];

  beforeEach(async () => {
    render(<App />);
    await shown('splash');
    act(() => void (takeAway = drawAhead('/home')));
    // Home is mounted but not seen, and the splash stays in front. These three entries are what
    // the tests below cut off with `slice(3)`.
    expect(mockLife).toEqual([...splash, 'home is there']);
    await shown('splash');
  });

  test.each([
    ['takes the place of the one in front', true, ['splash is gone', 'home is seen']],
    ['is opened by a link', false, ['home is seen']],
  ])('%s, and is mounted once', async (_, replace, life) => {
    act(() => linkTo('/home', { replace }));
    await shown('home');
    // Once the screen has been opened, taking it away must change nothing.
    act(takeAway);
    await shown('home');
    expect(mockLife.slice(3)).toEqual(life);
    expect(navigation.canGoBack()).toBe(!replace);
  });

  test('opens at another of its tabs', async () => {
    await open('/home/my-profile', 'profile');
  });

  test('is gone once it isn’t wanted any more, whatever is open then', async () => {
    await open('/plp-search/lacteos', 'plp-search lacteos');
    // Home was never opened, so it goes, although a list now lies over the splash.
    act(takeAway);
    expect(mockLife.at(-1)).toBe('home is gone');
    await shown('plp-search lacteos');
  });

  test('goes with the customer who signs out or in', async () => {
    act(() => send('LOGIN_SUCCESS'));
    await shown('splash');
    // The container it was drawn in is gone by now; the call must not disturb the new one.
    act(takeAway);
    expect(mockLife.slice(3)).toEqual(['splash is gone', 'home is gone', ...splash]);
  });
});
