import { routes } from '@/content/routes';
import { openUrl } from '@/device/links';
import { settings } from '@/device/settings';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { startMachines, stateMachines } from '@/framework/machines/stateMachines';
import { createLinking } from '@/framework/navigation/createLinking';
import { linkTo, onNavigationReady } from '@/framework/navigation/linkTo';

import { shippedContent } from '../machines/cmsManager/content/shippedContent';
import { machine } from '../machines/machine';
import { machineActions } from '../machines/machineActions';
import { openExpress } from '../store/testing/openExpress';
import { followLink, takePage } from './followLink';

jest.mock('@/device/links', () => ({ openUrl: jest.fn(async () => {}) }));
jest.mock('@/device/platform', () => ({ systemName: 'android' }));
jest.mock('@/framework/navigation/linkTo', () => ({
  ...jest.requireActual('@/framework/navigation/linkTo'),
  linkTo: jest.fn(),
}));

const opened = () =>
  [jest.mocked(linkTo), jest.mocked(openUrl)].map(({ mock }) => mock.lastCall?.[0]);

beforeEach(() => {
  jest.clearAllMocks();
  startMachines({ machine, machineActions });
  useCmsConfigStore.setState({ context: shippedContent });
  onNavigationReady(createLinking(routes), () => true);
});

test.each([
  ['/panela-x-500-g/p?skuId=1', '/product/panela-x-500-g/p?skuId=1'],
  ['/supermercado/despensa?map=c,c', '/plp-search/supermercado/despensa'],
  ['/13361?map=productClusterIds', '/plp-search/?collection=13361'],
  ['/plp-search/?term=arroz', '/plp-search/?term=arroz'],
  ['/', '/home'],
  ['/checkout/orderPlaced/?og=42', '/order-placed/42'],
])('a link to %s of the web store opens %s in the app', (link, path) => {
  followLink(settings.NORVANTA_WEB_STORE + link);
  expect(opened()).toEqual([path, undefined]);
});

test.each([
  `${settings.NORVANTA_WEB_STORE}/preguntas-frecuentes`,
  `${settings.NORVANTA_WEB_STORE}/13361?_q=arroz&map=ft`,
  'https://otra.example/panela/p',
  'mailto:ayuda@tienda.example',
  'tel:+576015550100',
])('%s is opened by the system', (address) => {
  followLink(address);
  expect(opened()).toEqual([undefined, address]);
});

test('in the express store a list is one of that store', () => {
  openExpress();
  useCmsConfigStore.setState({ context: shippedContent });
  stateMachines.send('settingsStore', 'SWITCH_STORE', { vrumo: true });
  followLink(`${settings.NORVANTA_WEB_STORE}/supermercado/despensa`);
  expect(opened()).toEqual(['/vrumo/plp-search/supermercado/despensa', undefined]);
});

test.each([
  ['ios', '/panela-x-500-g/p', '/product/panela-x-500-g/p', undefined],
  ['ios', '/preguntas-frecuentes', undefined, '/preguntas-frecuentes'],
  ['android', '/checkout/orderPlaced/?og=42', '/order-placed/42', undefined],
  // The system would only hand it back to the app.
  ['android', '/checkout/orderPlaced/', undefined, undefined],
])('%s hands over %s: the app opens %s, the browser %s', (systemName, page, path, left) => {
  Object.assign(jest.requireMock('@/device/platform'), { systemName });
  const store = settings.NORVANTA_WEB_STORE;
  expect(takePage(store + page)).toBe(path);
  expect(opened()).toEqual([undefined, left && store + left]);
});
