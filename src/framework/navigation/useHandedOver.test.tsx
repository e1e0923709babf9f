/*
 * Runs the hook inside a real navigation container with three linked paths, and reads off the
 * screen what the winners screen was given. One test hands over params by navigating within the
 * app and then opens the same screen by a link; the other starts the app with that link. Both end
 * in one helper, which waits for raffles and compares the routes that are left.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { createLinking } from './createLinking';
import { getNavigator } from './getNavigator';
import { linkTo, navigation, onNavigationReady } from './linkTo';
import { useHandedOver } from './useHandedOver';

/**
 * Read at each call of the mocked function, so a test sets it before it opens the app. Jest lets a
 * mock's factory use outer variables only if their names begin with mock.
 */
let mockLaunchLink: string | null = null;
jest.mock('./launchLink', () => ({ takeLaunchLink: () => mockLaunchLink }));

const { Navigator, Screen } = getNavigator('Stack');
const linking = createLinking({
  rootType: 'Stack',
  initialRouteName: 'home',
  prefixes: ['norvanta://'],
  screens: {
    home: { type: 'Component', path: 'home' },
    raffles: { type: 'Component', path: 'raffles' },
    winners: { type: 'Component', path: 'winners' },
  },
});

const Home = () => <Text>home</Text>;
const Raffles = () => <Text>raffles</Text>;
const Winners = () => <Text>{useHandedOver<{ pdf: string }>('/raffles')?.pdf ?? 'nothing'}</Text>;

const openApp = () =>
  render(
    <NavigationContainer
      ref={navigation}
      linking={linking}
      onReady={() => onNavigationReady(linking, () => true)}
    >
      <Navigator>
        <Screen name="home" component={Home} />
        <Screen name="raffles" component={Raffles} />
        <Screen name="winners" component={Winners} />
      </Navigator>
    </NavigationContainer>,
  );

const link = 'winners?pdf=https://elsewhere.example/a.pdf';
/**
 * The routes before are given by the test, since winners must be replaced and not covered: a link
 * from within leaves home and raffles, a start by the link raffles alone.
 */
const isAtRaffles = async (...before: string[]) => {
  await screen.findByText('raffles');
  expect(screen.queryByText(/elsewhere/)).toBeNull();
  const names = navigation.getRootState()?.routes.map(({ name }) => name);
  expect(names).toEqual([...before, 'raffles']);
};

test('a screen gets what the one before hands over, and nothing out of a link, even while it is open', async () => {
  openApp();
  act(() => navigation.navigate('winners', { pdf: 'ours' }));
  await screen.findByText('ours');
  act(() => linkTo(`/${link}`));
  await isAtRaffles('home');
});

test('an app that a link has started leads on too', async () => {
  mockLaunchLink = `norvanta://${link}`;
  openApp();
  await isAtRaffles();
});
