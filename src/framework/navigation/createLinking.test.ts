import { enqueueEvent, takeLaunchUrl } from '../links/pendingUrls';
import { createLinking } from './createLinking';

jest.mock('../links/pendingUrls', () => ({ enqueueEvent: jest.fn(), takeLaunchUrl: jest.fn() }));

const { getInitialURL } = createLinking({
  rootType: 'Stack',
  initialRouteName: 'product',
  prefixes: ['https://tienda.example', 'norvanta://'],
  screens: { product: { type: 'Component', path: 'product/:slug?/p/:sku?/:vrumo?' } },
});

test.each([
  ['norvanta://product/panela/p', false],
  ['https://tienda.example/product/panela/p', false],
  ['norvanta://?slug=panela', true],
  ['https://go.example/x', true],
])('the launch link %s is left to the screens that read links: %s', async (url, left) => {
  jest.mocked(takeLaunchUrl).mockResolvedValue(url);
  jest.mocked(enqueueEvent).mockClear();
  expect(await getInitialURL()).toBe(url);
  expect(jest.mocked(enqueueEvent).mock.calls).toEqual(left ? [[url]] : []);
});
