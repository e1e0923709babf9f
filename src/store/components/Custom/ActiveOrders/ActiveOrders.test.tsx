import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { openLists } from '../../../../../tests/content/hooks/openLists';
import { ActiveOrderStatus, ActiveOrderStatusVrumo } from './ActiveOrders';

let mockIsSeen = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsSeen,
  useNavigation: () => ({}),
}));
const mockOpen = jest.fn();
jest.mock('@/framework/navigation/useLinkTo', () => ({ useLinkTo: () => mockOpen }));
jest.mock('@/framework/navigation/linkTo', () => ({ linkTo: (path: string) => mockOpen(path) }));
jest.mock('@/framework/styles/useStyles', () => ({ useStyles: () => ({}) }));

const { app, signIn, fail, recover, inApp, control } = openLists();

const home = (Home: typeof ActiveOrderStatus) =>
  inApp(<Home componentName="active-order-status" props={{ isActive: true }} />);

/** What the cards say to a screen reader, without the orders' numbers and days. */
const cards = () =>
  screen
    .queryAllByRole('link')
    .map(({ props }) => props.accessibilityLabel.match(/, ([^.]*)/)![1]);
const asked = () => app().seen.filter(([what]) => String(what).startsWith('GET')).length;

beforeEach(() => void (mockIsSeen = true));

test('a guest’s home asks nothing', async () => {
  render(home(ActiveOrderStatus));
  await act(async () => {});
  expect(asked()).toBe(0);
});

test('x', async () => {
  await signIn({}, { orders: 14 });
  render(home(ActiveOrderStatus));
  await waitFor(() => expect(cards().length).toBeGreaterThan(0));
  console.info(cards(), app().seen.map(([w]) => w));
  screen.unmount();
  render(home(ActiveOrderStatusVrumo));
  await waitFor(() => expect(cards().length).toBeGreaterThan(0));
  console.info(cards());
});
