/*
 * Tests the notice at the end of a session, the renewed check of an expired sign-in, and the
 * sign-out button. The hooks, the state machine and the navigation are mocked, and what they are
 * asked to do is written to `steps`, so that a test can compare both the calls and their order.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { getCurrentDate } from '@/framework/utilities/getCurrentDate';
import { useCartStore } from '@/state/cart/useCartStore';
import { openSessionNotice, useSessionNotice } from '@/state/token/sessionNotice';

import { Logout } from './Logout';
import { ValidateSession } from './ValidateSession';

// A plain effect stands in for the focus effect, so each mounted notice counts as being in front
// without a navigator around it.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.requireActual('react').useEffect,
}));
const steps: string[] = [];
/**
 * The mock hands out this same object each time, so tests change it in place with `Object.assign`.
 */
const mockMachine = { value: 'authorized', context: { user: { expiresIn: 0 } } };
const mockHooks = {
  useLogout: async () => void steps.push('sign out'),
  useRevalidateToken: async () => void steps.push('revalidate'),
};
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: mockHooks }),
}));
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    StateMachine: { getData: () => mockMachine },
    Navigation: { linkTo: (path: string) => steps.push(`open ${path}`) },
  }),
}));

const notice = (
  <ValidateSession componentName="validate-session" props={{ context: 'useLogout' }} />
);
const words = 'Tu sesión ha expirado, por favor vuelve a ingresar';

beforeEach(() => {
  // Empties the array in place, because the mocks hold on to this very one.
  steps.length = 0;
  Object.assign(mockMachine, { value: 'authorized', context: { user: { expiresIn: 0 } } });
});

test('the end of a session is told once, and leads to the sign-in', async () => {
  // With no notice mounted there is no screen in front to tell it, hence false.
  expect(openSessionNotice()).toBe(false);
  // Two notices are mounted as on two screens: the one whose effect runs last takes the front, and
  // it alone tells.
  const { unmount } = render(
    <>
      {notice}
      {notice}
    </>,
  );
  expect(screen.queryByText(words)).toBeNull();
  act(() => {
    expect([openSessionNotice(), openSessionNotice()]).toEqual([true, true]);
  });
  expect(screen.getAllByText(words)).toHaveLength(1);
  fireEvent.press(screen.getByText('Ingresar'));
  await waitFor(() => expect(steps).toEqual(['sign out', 'open /auth/signin/classic']));

  unmount();
  // Both places are given up on unmounting. `toEqual` ignores keys that are undefined, so the
  // state matches an empty object.
  expect(useSessionNotice.getState()).toEqual({});
});

describe('the platform is asked about a sign-in', () => {
  // `getCurrentDate` runs five hours behind UTC: 05:00 UTC comes out as 00:00, and the expiry is
  // compared with that. One millisecond before it has expired, the same instant has not.
  const now = new Date('2024-01-01T05:00:00Z').getTime();
  const colombian = new Date('2024-01-01T00:00:00Z').getTime();
  beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(now));
  afterEach(() => jest.restoreAllMocks());

  test.each([
    ['that has expired', colombian - 1, 'authorized', true],
    ['that expires now', colombian, 'authorized', false],
    ['without an expiry', 0, 'authorized', false],
    ['of who has signed out', colombian - 1, 'unauthorized', false],
  ])('%s', (_, expiresIn, value, isAsked) => {
    expect(getCurrentDate()).toBe(colombian);
    Object.assign(mockMachine, { value, context: { user: { expiresIn } } });
    // The second render must not ask again, as the effect's dependencies are unchanged.
    render(notice).rerender(notice);
    expect(steps).toEqual(isAsked ? ['revalidate'] : []);
    expect(screen.queryByText(words)).toBeNull();
  });
});

test('the button signs out, and leaves an empty cart', async () => {
  // Replaces the store's own action, so that `steps` shows the cart being emptied after the
  // sign-out and not before.
  const clearCart = jest.fn(() => void steps.push('empty the cart'));
  useCartStore.setState({ clearCart });
  render(<Logout componentName="logout" props={{ text: 'Cerrar sesión', context: 'useLogout' }} />);
  fireEvent.press(screen.getByText('Cerrar sesión'));
  await waitFor(() => expect(steps).toEqual(['sign out', 'empty the cart']));
});
