/*
 * Runs the whole app for a signed-in customer and opens one screen at a time, from the same
 * remembered state. `openPhone` starts a store server, signs in and remembers machines, cookies
 * and stores; each opening puts them back before it draws. `record` lets requests through to the
 * server and keeps the answers, while `replay` serves such answers from memory. Both replace the
 * global `fetch` and share `open`, differing in how they wait for the screen to settle, so
 * openings must follow one another and never overlap.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { CommonActions } from '@react-navigation/native';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { StoreApi } from 'zustand';

import blocks from '@/content/blocks';
import { rawHooks } from '@/content/hooks';
import customQueries from '@/content/queries/customQueries';
import { vtexDefaultQueries } from '@/content/queries/vtexDefaultQueries';
import { sharedComponents } from '@/content/sharedComponents';
import { styles } from '@/content/styles';
import { cookieJar } from '@/device/cookies';
import { App } from '@/framework/app/App';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { getData } from '@/framework/document/getData';
import type { Blocks, RouteEntry } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { navigation } from '@/framework/navigation/linkTo';
import { adoptContent } from '@/main/contentConfiguration';
import { makeDeliveryAddress } from '@/state/address/makeDeliveryAddress';
import { home } from '@/state/address/testing/addresses';
import { addToCartFetch } from '@/state/cart/requests/addToCartFetch';
import { useCartStore } from '@/state/cart/useCartStore';
import { sectionExamples } from '@/state/machines/cmsManager/content/sectionExamples';
import { machine } from '@/state/machines/machine';
import { machineActions } from '@/state/machines/machineActions';
import { openExpress } from '@/state/store/testing/openExpress';
import theme from '@/theme';

import { createStoreServer } from '../../../store-server/createStoreServer';
import { exchange } from '../../exchange';
import { openApp } from '../hooks/openApp';
import { customFlags, eva, goods } from './eva';

const { domain } = commerceConfig.variables;
const metrics = {
  frame: { x: 0, y: 0, width: 360, height: 640 },
  insets: { top: 24, bottom: 0, left: 0, right: 0 },
};

export interface Answer {
  /** The name of its request, which is the same for all requests of one kind. */
  name: string;
  /**
   * Method, path and body together. It tells apart requests that share a name, and is tried first
   * when an answer is looked up.
   */
  request: string;
  status: number;
  body: unknown;
}

export interface Opening {
  screen: string;
  params?: object;
  /** Data of the customer that replaces what the app knows. */
  user?: object;
  /** The texts that are pressed there, one after another, and the screen that this leads to. */
  press?: string[];
  /**
   * Without it the screen is taken to lead to itself, and no further route is made.
   */
  leadsTo?: string;
}

/** What a customer sees of a screen. */
export interface Sight {
  texts: string[];
  /** The errors of the parts that can't be drawn: in a release nothing stands there. */
  failures: string[];
}

/**
 * The phone of a customer who uses everything that the chain has. It opens single screens, each with the same state of
 * the app: first with the store behind it, and then with the answers that the store has given.
 */
export async function openPhone(stores: StoreApi<unknown>[]) {
  // Port 0 lets the system pick a free one, which is why the address is read from the server
  // afterwards.
  const server = await createStoreServer({ port: 0 });
  const storeUrl = server.url.replace('localhost', '127.0.0.1');
  const customer = await signIn(storeUrl);
  let machines: typeof machine = machine;
  let cookies = {};
  let memories: [StoreApi<unknown>, unknown][] = [];

  /** Keeps the app's present state: each screen is opened with it from now on. */
  async function remember() {
    // Each machine's present state and context become its initial ones, so an app that starts from
    // these definitions begins where this one stood.
    machines = Object.fromEntries(
      Object.entries(machine).map(([name, { config, ...definition }]) => {
        const { value, context } = stateMachines.getData(name as keyof typeof machine)!;
        return [name, { ...definition, config: { ...config, initial: value, context } }];
      }),
    ) as unknown as typeof machine;
    cookies = await cookieJar.get(domain);
    memories = stores.map((store) => [store, store.getState()]);
  }

  // Puts the remembered state back and returns the machines to start with. Given a content, it
  // swaps in a `cmsManager` made from it and leaves the other machines as remembered.
  async function recall(content?: object) {
    await AsyncStorage.clear();
    const known = await cookieJar.get(domain);
    for (const cookie of Object.values<(typeof known)[string]>(cookies)) {
      if (known[cookie.name]?.value !== cookie.value) await cookieJar.set(domain, cookie);
    }
    // `true` replaces the state instead of merging it, so fields that an earlier screen added
    // don't linger.
    for (const [store, state] of memories) store.setState(state, true);
    if (!content) return machines;
    const cmsManager = await adoptContent({ config: { context: content } });
    return { ...machines, cmsManager: cmsManager as typeof machine.cmsManager };
  }

  async function open(
    { screen: name, params, user, press = [], leadsTo = name }: Opening,
    settle: () => Promise<void>,
    content?: object,
  ): Promise<Sight> {
    // Has to come before the drawing, because components read stores and cookies from their first
    // render on.
    const machine = await recall(content);
    const page = (path: string): RouteEntry => ({
      type: 'Component',
      path,
      options: { headerShown: false },
    });
    // The app starts on the empty screen. Routes are keyed by name, so `orders` without `leadsTo`
    // gives two routes, and `know-more-qp` with `winners-landing` gives three.
    render(
      <SafeAreaProvider initialMetrics={metrics}>
        <App
          config={commerceConfig}
          graphql={{ customQueries, defaultQueries: vtexDefaultQueries }}
          blocks={withEmptyScreen}
          routes={{
            rootType: 'Stack',
            initialRouteName: 'empty',
            screens: { empty: page('empty'), [name]: page(name), [leadsTo]: page(leadsTo) },
          }}
          theme={theme}
          sharedComponents={sharedComponents}
          styles={styles}
          hooks={rawHooks}
          stateMachines={{ machine, machineActions }}
        />
      </SafeAreaProvider>,
    );
    // Actions can't be dispatched before the navigation container is ready. Each empty `act` lets
    // pending effects and promises run.
    while (!navigation.isReady()) await act(async () => {});
    // Sent before the screen is opened, so that its first drawing knows this user already.
    if (user)
      await act(async () => stateMachines.send('authentication', 'SET_USER_DATA', { user }));
    // A reset leaves this screen alone in the stack, with no empty one beneath it.
    await act(async () => navigation.dispatch(CommonActions.reset({ routes: [{ name, params }] })));
    await settle();
    for (const text of press) {
      // A text may be missing when its answer is spoiled. Then nothing is pressed, and the sight
      // shows what stands there instead.
      const [button] = screen.queryAllByText(text);
      if (button) await act(async () => void fireEvent.press(button));
      await settle();
    }
    // Must be read before the cleanup, which unmounts the tree.
    const sight = look();
    cleanup();
    return sight;
  }

  await remember();
  return {
    ...customer,
    remember,
    close: () => server.close(),
    /** Opens a screen with the store behind it, and gives its answers. */
    async record(opening: Opening): Promise<Answer[]> {
      const answers: Answer[] = [];
      let unanswered = 0;
      globalThis.fetch = (async (url: string, init: Init) => {
        const { path, ...asked } = describe(url, init);
        unanswered++;
        // `finally` counts a failed request down too; otherwise the wait below would never end.
        const answer = await exchange(storeUrl + path, init).finally(() => unanswered--);
        const text = await answer.text();
        // Bodies that don't begin like JSON, empty ones among them, still reach the app but aren't
        // recorded.
        const isJson = /^[[{]/.test(text);
        if (isJson) answers.push({ ...asked, status: answer.status, body: JSON.parse(text) });
        return answer;
      }) as typeof fetch;
      await open(opening, async () => {
        // Waits for four rounds of 50 ms in a row without an open request. If one is open in the
        // third round, `quiet` becomes -1, the loop raises it to 0, and four new rounds begin.
        for (let quiet = 0; quiet < 4; quiet++) {
          await act(() => new Promise<void>((resolve) => setTimeout(resolve, 50)));
          if (unanswered > 0) quiet = -1;
        }
      });
      return answers;
    },
    /** Opens it with these answers, and without a network. Needs the test's own clock. */
    replay(opening: Opening, answers: Answer[], content: object): Promise<Sight> {
      globalThis.fetch = (async (url: string, init: Init) => {
        const { name, request } = describe(url, init);
        // The exact request wins. Failing that, the first answer of the same name serves, as a
        // spoiled answer can make the app ask with another id or body.
        const found =
          answers.find((answer) => answer.request === request) ??
          answers.find((answer) => answer.name === name);
        // This is how React Native's `fetch` fails without a network, so the app meets a familiar
        // error.
        if (!found) throw new TypeError('Network request failed');
        const { status, body } = found;
        const headers = { get: () => null };
        return { status, ok: status < 300, headers, text: async () => JSON.stringify(body) };
      }) as unknown as typeof fetch;
      const settle = async () => {
        // What has been drawn may send more requests.
        for (let step = 0; step < 4; step++) {
          // Advances 400 ms in four steps of the fake clock. Each `act` applies its updates before
          // the next step, so timers that they start can still fire.
          await act(async () => void (await jest.advanceTimersByTimeAsync(100)));
        }
      };
      return open(opening, settle, content);
    },
  };
}

/**
 * A start screen without parts, so that it adds no texts or requests of its own.
 */
const withEmptyScreen = { ...blocks, 'store.empty': { children: [] } } as unknown as Blocks;

async function signIn(storeUrl: string): Promise<{ content: object }> {
  // The customer has to exist in the store before the sign-in below can succeed.
  await exchange(`${storeUrl}/_store/customers`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(eva),
  });
  const app = await openApp(storeUrl);
  openExpress();
  await app.run('useSignInWithEmailAndPasswordAuthentication', eva);
  await makeDeliveryAddress(home);
  const cart = useCartStore.getState();
  const orderFormId = (await cart.ensureCart())!;
  // Added one after another into the same order form, and the cart is synced once they are in.
  for (const { skuId: id } of goods) {
    await addToCartFetch([{ id, quantity: 1, seller: '1', uniqueId: id }], 1, orderFormId);
  }
  await cart.syncingOrderForm();
  const { machine: brought } = await getData();
  await app.hearAll();
  const { cmsManager } = brought as typeof machine;
  // Later spreads win: the store's own content replaces the examples, and the flags replace those
  // of both.
  return { content: { ...sectionExamples, ...cmsManager.config!.context, customFlags } };
}

type DrawnNode = Exclude<ReturnType<typeof screen.toJSON>, null | unknown[]>;
type Init = NonNullable<Parameters<typeof exchange>[1]>;

/**
 * Drops the host from the address, so that answers recorded from the local server are found again
 * whatever host the app asks.
 */
function describe(url: string, { method = 'GET', body = '' }: Init) {
  const path = url.replace(/^\w+:\/\/[^/]+/, '');
  const { query = '' } = body.startsWith('{') ? JSON.parse(body) : {};
  // Names a GraphQL request by its kind and first field, not by its operation: `query Me { profile
  // { id } }` becomes "query profile".
  const [, kind, field] = /(query|mutation)\b[^{]*\{\s*(\w+)/.exec(query) ?? [];
  // A part of a path with three digits is an id.
  const place = path.replace(/\?.*/, '').replace(/\/[^/]*\d{3}[^/]*/g, '/:id');
  // An order's path ending in `/orders/1400000500008-01?x=1` is named with `/orders/:id`, so two
  // orders share a name while `request` keeps them apart. A part like `v1` has too few digits and
  // stays.
  return {
    path,
    name: kind ? `${kind} ${field}` : `${method} ${place}`,
    request: `${method} ${path} ${body}`,
  };
}

function look(): Sight {
  const sight: Sight = { texts: [], failures: [] };
  const walk = (node: DrawnNode | string, isFailure: boolean) => {
    if (typeof node === 'string') {
      (isFailure ? sight.failures : sight.texts).push(node);
      return;
    }
    // Handed down to the children, so every text below an alert counts as a failure, however deep
    // it lies.
    const isBox = isFailure || node.props.accessibilityRole === 'alert';
    node.children?.forEach((child: DrawnNode | string) => walk(child, isBox));
  };
  // `toJSON` gives null, one node or a list, and `flat` evens them out. With null nothing is
  // walked, and the sight has no texts.
  for (const root of [screen.toJSON()].flat()) if (root) walk(root, false);
  return sight;
}
