import { rawHooks } from '@/content/hooks';
import customQueries from '@/content/queries/customQueries';
import { vtexDefaultQueries } from '@/content/queries/vtexDefaultQueries';
import { sharedComponents } from '@/content/sharedComponents';
import { cookieJar } from '@/device/cookies';
import { fetcher } from '@/framework/commerce/fetcher';
import { stateMachineAccess } from '@/framework/machines/stateMachineAccess';
import type { HookCommons } from '@/framework/commerce/types';
import { commerceConfig } from '@/framework/config/commerceConfig';
import type { HookInput, HookTemplate } from '@/framework/documents';
import { createCompiler } from '@/framework/hooks/createCompiler';
import { handler } from '@/framework/hooks/handler';
import { startMachines } from '@/framework/machines/stateMachines';
import { computeHooks } from '@/framework/screens/importHooks';
import { forgetCustomer } from '@/framework/storage/sessionCookies';
import { addToCartFetch } from '@/state/cart/requests/addToCartFetch';
import { createCartFetch } from '@/state/cart/requests/createCartFetch';
import { machine } from '@/state/machines/machine';
import { machineActions } from '@/state/machines/machineActions';

import { exchange } from '../../exchange';

jest.mock('@/device/settings/builtWith', () => ({
  builtWith: {
    // The sign-in's cookies travel by TLS alone.
    NORVANTA_DOMAIN: 'https://account.example',
    NORVANTA_WEB_STORE: 'https://account.example',
    NORVANTA_AUCTION_HOST: 'https://account.example/v1/api/auctionservice',
    NORVANTA_AUCTION_KEY: 'auction-key',
    NORVANTA_IDENTITY_HOST: 'https://account.example/v1/api/identityprovider',
    NORVANTA_CLIENT_ID: 'app',
    NORVANTA_CLIENT_SECRET: 'client-secret',
    NORVANTA_GRANT_TYPE: 'code',
    NORVANTA_API_APP_KEY: 'app-key',
    NORVANTA_API_APP_TOKEN: 'app-token',
  },
}));

const { domain } = commerceConfig.variables;
const queries = { ...vtexDefaultQueries, ...customQueries };
const { set: setCookie } = cookieJar;

/** The app on a new phone, without its screens. Hooks run as on a screen that imports all of them. */
export async function openApp(shopUrl: string) {
  await forgetCustomer();
  const host = startMachines({ machine, machineActions });

  /**
   * All that hooks did, in its order: the events that a machine took, and of a request its method and path,
   * document, and what its body says.
   */
  const seen: unknown[][] = [];
  const headers: Record<string, string>[] = [];
  let unanswered = 0;
  for (const [name, running] of host.machines) {
    running.onTransition(({ changed }, { type, utils, ...payload }) => {
      if (!changed) return;
      seen.push([`${name} ${type}`, ...(Object.keys(payload).length ? [payload] : [])]);
    });
  }
  jest.spyOn(cookieJar, 'set').mockImplementation((url, cookie) => {
    const isGuarded = cookie.secure && cookie.httpOnly;
    seen.push([isGuarded ? 'guarded cookie' : 'cookie', cookie.name]);
    return setCookie(url, cookie);
  });
  globalThis.fetch = (async (
    url: string,
    init: { method: string; headers: any; body?: string },
  ) => {
    const path = url.replace(domain, '');
    seen.push([`${init.method} ${path}`, ...readBody(init.body)]);
    headers.push(init.headers);
    unanswered++;
    return exchange(shopUrl + path, init).finally(() => unanswered--);
  }) as typeof fetch;

  const linkTo = (path: string) => void seen.push(['open', path]);
  const utils: HookCommons = {
    ...sharedComponents.utils,
    UI: { openModal: jest.fn(), closeModal: jest.fn() },
    StateMachine: stateMachineAccess(host, linkTo),
    Navigation: { linkTo, route: () => undefined },
  };
  const compile = createCompiler({
    utils,
    fetch: ({ input, template } = {}) =>
      handler.fetcher({
        input,
        template: template as HookTemplate,
        options: handler.fetchOptions,
        fetch: fetcher,
        utils,
        variables: commerceConfig.variables,
        graphql: { defaultQueries: queries },
      }),
  });
  const hooks = computeHooks(rawHooks.hooks, compile);

  return {
    seen,
    headers,
    /** Waits until all answers have come, also those to what the app asked because of them. */
    async hearAll() {
      do await new Promise((resolve) => setTimeout(resolve, 50));
      while (unanswered);
    },
    /** The paths of the screens that were opened. */
    opened: () => seen.filter(([what]) => what === 'open').map(([, path]) => path),
    hooks,
    run: (name: string, input?: HookInput) => hooks[name]!({ ...input, hooks }),
    Navigation: utils.Navigation,
    send: utils.StateMachine.send,
    state: (name: string) => host.read(name)!,
    /** Opens a cart with one unit of a SKU. */
    async fillCart(id: string): Promise<string> {
      const { orderFormId } = await createCartFetch(1);
      await addToCartFetch([{ id, quantity: 1, seller: '1', uniqueId: id }], 1, orderFormId!);
      return orderFormId!;
    },
  };
}

export type TestedApp = Awaited<ReturnType<typeof openApp>>;

function readBody(body?: string): unknown[] {
  if (!body) return [];
  if (!body.startsWith('{')) {
    const pairs = body.split('&').map((pair) => pair.split('=').map(decodeURIComponent));
    return [Object.fromEntries(pairs)];
  }
  const record = JSON.parse(body);
  if (!record.query) return [record];
  const [name] = Object.entries(queries).find(([, query]) => query === record.query) ?? [];
  return [name, record.variables];
}
