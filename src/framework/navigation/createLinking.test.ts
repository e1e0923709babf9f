/*
 * Runs the linking on a small route tree and checks which links it opens, which it also queues,
 * and which addresses and params it makes. The queue, the launch link and the device's links are
 * mocks: takeLaunchLink plays the start of the app, and calling the listener that `subscribe` gave
 * to onUrl plays a link that comes later. All cases share these mocks, so each takes the last
 * listener.
 */
import { onUrl } from '@/device/links';

import { enqueueEvent } from '../links/pendingUrls';
import type { RouteTree } from '../documents';
import { createLinking } from './createLinking';
import { takeLaunchLink } from './launchLink';

jest.mock('../links/pendingUrls', () => ({ enqueueEvent: jest.fn() }));
jest.mock('@/device/links', () => ({ onUrl: jest.fn() }));
jest.mock('./launchLink', () => ({ takeLaunchLink: jest.fn() }));

const routes: RouteTree = {
  rootType: 'Stack',
  initialRouteName: 'product',
  prefixes: ['https://tienda.example', 'norvanta://'],
  screens: {
    home: { type: 'Component', path: 'home' },
    'plp-search': { type: 'Component', path: 'plp-search/:department?/:category?/:collection?' },
    product: { type: 'Component', path: 'product/:slug?/p/:sku?/:vrumo?' },
  },
};
const { getInitialURL, subscribe, getPathFromState, getStateFromPath, config } =
  createLinking(routes);

// A link is queued when its path opens no screen, or one without a param for what the link names:
// "home?slug=panela" opens home, which has no slug. The utm_source doesn't count as a name.
test.each([
  ['norvanta://product/panela/p', false],
  ['https://tienda.example/product/panela/p', false],
  ['norvanta://product/panela/p?utm_source=correo', false],
  ['norvanta://plp-search/lacteos', false],
  ['norvanta://plp-search/lacteos?collection=7', false],
  ['norvanta://home?utm_source=correo', false],
  ['norvanta://home?slug=panela', true],
  ['norvanta://?slug=panela', true],
  ['https://go.example/x', true],
])('the link %s is left to the screens that read links: %s', (url, left) => {
  // This is the mock's own list, so it must be emptied in place: mockClear would start another
  // one, and the checks below would read the old.
  const leftLinks = jest.mocked(enqueueEvent).mock.calls;
  leftLinks.length = 0;
  jest.mocked(takeLaunchLink).mockReturnValue(url);
  expect(getInitialURL()).toBe(url);
  expect(leftLinks).toEqual(left ? [[url]] : []);

  // It reaches an app that runs already.
  const open = jest.fn();
  subscribe(open);
  jest.mocked(onUrl).mock.lastCall![0](url);
  expect(open).toHaveBeenCalledWith(url);
  expect(leftLinks).toEqual(left ? [[url], [url]] : []);
});

test.each([
  ['https://tienda.example/panela/p', 'https://tienda.example/product/panela/p'],
  ['https://tienda.example/legal', 'https://tienda.example/legal'],
  ['https://tienda.example/home/#/ofertas', 'https://tienda.example/home/'],
  ['norvanta://?slug=panela', 'norvanta://?slug=panela'],
])('%s opens as %s, whether it starts the app or finds it open', (url, opened) => {
  // It has a product for any page but "/legal", so the links with "home" and "?slug=panela" show
  // by staying as they are that nobody asked it for them.
  const placeOfPage = (page: string) => (page.endsWith('/legal') ? undefined : '/product/panela/p');
  const linking = createLinking(routes, undefined, placeOfPage);
  jest.mocked(takeLaunchLink).mockReturnValue(url);
  expect(linking.getInitialURL()).toBe(opened);
  const open = jest.fn();
  linking.subscribe(open);
  jest.mocked(onUrl).mock.lastCall![0](url);
  expect(open.mock.calls).toEqual([[opened]]);
});

test('an address names what it can, and leaves out the records and long texts that a screen hands over', () => {
  // A record, a false and a text of 2000 characters, over the limit of 200, all drop out. Of the
  // rest, slug and sku fill the path and `from` goes to the query.
  const card = { productInfo: { id: '1' }, isVrumoProduct: false, terms: 'a'.repeat(2000) };
  const params = { slug: 'panela', sku: 'x', from: 'norvanta', ...card };
  const state = { routes: [{ name: 'product', params }] };
  expect(getPathFromState(state, config)).toBe('/product/panela/p/x/?from=norvanta');
});

test.each([
  ['/plp-search?collection=7', { collection: '7' }],
  ['/product/panela/p?query=a&query=b', { slug: 'panela', query: 'a' }],
  ['/product/panela/p?query', { slug: 'panela' }],
  ['/product/panela/p?toString=1&valueOf&__proto__=x&query=a', { slug: 'panela', query: 'a' }],
])('a screen gets one text for each name that the address %s gives', (path, params) => {
  // toEqual passes over keys that hold undefined, so optional parts without a value, and "?query"
  // without one, needn't stand in the table.
  expect(getStateFromPath(path)?.routes[0]?.params).toEqual(params);
});
