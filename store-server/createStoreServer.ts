import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';

import { assistantPath } from './assistant/assistantPath';
import { openAssistant } from './assistant/openAssistant';
import { control, mayControl } from './control/control';
import { makeCustomer } from './control/makeCustomer';
import { watch } from './control/watch';
import type { Mail } from './customers/types';
import { answerTo } from './http/answerTo';
import { appFile } from './http/appFile';
import { cookieHeaders } from './http/cookies';
import { createFindRoute } from './http/findRoute';
import { isLoopback } from './http/isLoopback';
import { json } from './http/json';
import { passOn, passOnSocket } from './http/passOn';
import { readAddress, readCall } from './http/readCall';
import { Refusal } from './http/Refusal';
import { sendAnswer } from './http/sendAnswer';
import type { Answer, Call } from './http/types';
import { openStore } from './openStore';
import { pageRoutes } from './pages/pages';
import { typefaceRoutes } from './pages/typeface';
import { areas } from './platform/areas';
import { answerGraphQL } from './platform/graphql';
import { accountRoutes } from './webCheckout/accountRoutes';
import { benefitsRoutes } from './webCheckout/benefitsRoutes';
import { bankRoutes } from './webCheckout/bankRoutes';
import { checkoutRoutes } from './webCheckout/checkoutRoutes';

export interface StoreServerOptions {
  /** 0 takes any free port. */
  port?: number;
  host?: string;
  /** What the catalogue is made from: the same seed gives the same store each time. */
  seed?: number;
  /** The exported web app. */
  appFolder?: string;
  /** The toolkit's development server, in the place of `appFolder`. */
  appServer?: string;
  /** Somebody who has an account until the first reset, as `POST /_store/customers` makes them. */
  customer?: Record<string, unknown>;
  /** Hears of each code that the store sends by e-mail. */
  onMail?: (mail: Mail) => void;
}

export interface StoreServer {
  url: string;
  close(): Promise<void>;
}

/** Where the platform's interfaces lie; the app has neither screens nor files there. */
const platformPath = /^\/(_v|_fonts|_pictures|_videos|api|app\/v1|v1\/api)\//;

const findPlatformRoute = createFindRoute({
  'POST /_v/private/graphql/v1': answerGraphQL,
  ...pageRoutes,
  ...typefaceRoutes,
  ...checkoutRoutes,
  ...bankRoutes,
  ...accountRoutes,
  ...benefitsRoutes,
  ...Object.assign({}, ...areas.map((area) => area.routes)),
});

const missing = {
  params: {},
  handler: ({ method, url }: Call): Answer => {
    const error = `Nobody serves ${method} ${url.pathname}`;
    console.warn(error);
    return json({ error }, 404);
  },
};

/** One origin for the whole shop: the app, the platform that it talks to, and the control over both. */
export async function createStoreServer(options: StoreServerOptions = {}): Promise<StoreServer> {
  const { port = 4000, host = '127.0.0.1', seed = 1, appFolder, customer, onMail } = options;
  const appServer = options.appServer ? new URL(options.appServer) : undefined;
  const open = () => ({ ...openStore(seed), onMail });
  let store = open();
  if (customer) makeCustomer(store, customer);
  const assistant = openAssistant();
  const findControlRoute = createFindRoute({
    ...control,
    'POST /_store/reset': () => {
      store = open();
      assistant.hangUp();
      return json({});
    },
  });

  /** Gives no answer where the toolkit sends one itself, or where a fault swallows it. */
  async function serve(
    incoming: IncomingMessage,
    outgoing: ServerResponse,
  ): Promise<Answer | undefined> {
    const { method = '', headers, socket } = incoming;
    const { url, path } = readAddress(incoming);

    if (path.startsWith('/_store/')) {
      if (!isLoopback(bound.address)) throw new Refusal(404, 'Only on a loopback address');
      if (!mayControl(headers)) throw new Refusal(403, 'Only for pages of this address');
      const { handler, params } = findControlRoute(method, path) ?? missing;
      return handler(await readCall(incoming, { store, url, params }));
    }

    const route = findPlatformRoute(method, path);
    if (!route && !platformPath.test(path)) {
      // The toolkit trusts whoever comes from this machine, so nobody else may come through here.
      if (appServer && isLoopback(socket.remoteAddress)) {
        passOn(appServer, incoming, outgoing);
        return undefined;
      }
      const isPage = path === '/' || !!headers.accept?.includes('text/html');
      const file = appFolder && method === 'GET' && (await appFile(appFolder, path, isPage));
      if (file) return file;
    }

    // Phones and the toolkit's server come from other origins.
    outgoing.setHeader('Access-Control-Allow-Origin', '*');
    outgoing.setHeader('Access-Control-Expose-Headers', cookieHeaders.response);
    if (method === 'OPTIONS') {
      outgoing.setHeader('Access-Control-Allow-Methods', '*');
      outgoing.setHeader('Access-Control-Allow-Headers', '*');
      return { status: 204 };
    }
    const { handler, params } = route ?? missing;
    const call = await readCall(incoming, { store, url, params });
    const answer = await watch(handler, call, () => outgoing.destroyed);
    if (!answer) socket.destroy();
    return answer;
  }

  const server = createServer(async (incoming, outgoing) => {
    const answer = await serve(incoming, outgoing).catch((error) =>
      outgoing.destroyed ? undefined : answerTo(error),
    );
    if (answer) await sendAnswer(incoming, outgoing, answer);
  });
  // Browsers and phones repeat a request by themselves when a connection breaks that has served one before. That would
  // hide a lost answer, so each request gets a connection of its own.
  server.maxRequestsPerSocket = 1;

  const sockets = new Set<Socket>();
  server.on('connection', (socket) => {
    sockets.add(socket);
    socket.on('close', () => sockets.delete(socket));
  });
  server.on('upgrade', (incoming, socket, head) => {
    if (incoming.url === assistantPath) void assistant.pickUp(store, incoming, socket, head);
    else if (appServer && isLoopback(incoming.socket.remoteAddress)) {
      passOnSocket(appServer, incoming, socket, head);
    } else socket.destroy();
  });

  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(port, host, resolve);
  });
  const bound = server.address() as AddressInfo;
  return {
    url: `http://${isLoopback(host) || host === '0.0.0.0' ? 'localhost' : host}:${bound.port}`,
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        for (const socket of sockets) socket.destroy();
      }),
  };
}
