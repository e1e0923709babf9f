import { render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { useCommerce } from '@/providers/storefront/CommerceProvider';

import type { InnerCommerceConfig } from '../commerce/types';
import { restoreMachines } from '../machines/snapshots';
import { App } from './App';

function mockPassOn({ children }: { children: ReactNode }) {
  return children;
}
const mockCommerce = jest.fn();
jest.mock('../commerce/PluginProvider', () => ({
  PluginProvider: (props: { locale: string; config: InnerCommerceConfig; children: ReactNode }) => {
    mockCommerce(props.locale, props.config);
    return props.children;
  },
}));
jest.mock('../styles/StyleguideProvider', () => ({ StyleguideProvider: mockPassOn }));
jest.mock('../machines/GlobalStateProvider', () => ({ GlobalStateProvider: mockPassOn }));
jest.mock('../machines/snapshots', () => ({ restoreMachines: jest.fn(async () => {}) }));
jest.mock('../navigation/launchLink', () => ({ readLaunchLink: async () => {} }));
jest.mock('./Engine', () => ({ Engine: () => <MockScreens /> }));

const MockScreens = () => <Text>{`app ${useCommerce().locale}`}</Text>;

const domain = 'https://tienda.example';
const graphql = { customQueries: { own: 'query own { id }' } };
const initialMetrics = {
  frame: { x: 0, y: 0, width: 360, height: 640 },
  insets: { top: 24, bottom: 0, left: 0, right: 0 },
};
const app = (variables = {}) => (
  <SafeAreaProvider initialMetrics={initialMetrics}>
    <App
      config={{ variables: { domain, ...variables } }}
      graphql={graphql}
      blocks={{}}
      routes={{ rootType: 'Stack', initialRouteName: 'home', screens: {} }}
      theme={{ spacing: [], fontSize: [], fonts: {}, palette: { type: 'light' } }}
      sharedComponents={{ ui: {}, icons: {}, utils: {} }}
      styles={{}}
      hooks={{ hooks: [] }}
      stateMachines={{ machine: {}, machineActions: {} }}
      fallback={<Text>splash</Text>}
    />
  </SafeAreaProvider>
);

test('the app is drawn once its machines are restored', async () => {
  let restored = () => {};
  jest.mocked(restoreMachines).mockReturnValueOnce(
    new Promise((resolve) => {
      restored = resolve;
    }),
  );
  render(app());
  expect(screen.getByText('splash')).toBeVisible();
  expect(mockCommerce).not.toHaveBeenCalled();
  restored();
  expect(await screen.findByText('app es-CO')).toBeVisible();
});

const key = { 'X-VTEX-API-AppKey': 'key' };
const token = { 'X-VTEX-API-AppToken': 'token' };

test.each([
  ['neither key nor token', {}, 'es-CO', {}],
  ['a key without its token', { ...key, 'X-VTEX-API-AppToken': '' }, 'es-CO', {}],
  ['both', { ...key, ...token, locale: 'en-us' }, 'en-us', { ...key, ...token }],
  ['the key to the auctions', { auctionKey: 'bids' }, 'es-CO', { auctionKey: 'bids' }],
])('the commerce layer with %s', async (_, variables, locale, passed) => {
  render(app(variables));
  await screen.findByText(`app ${locale}`);
  expect(mockCommerce).toHaveBeenLastCalledWith(locale, {
    variables: { domain, ...passed },
    graphql,
  });
});
