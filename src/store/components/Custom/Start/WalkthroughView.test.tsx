import { act, render, screen } from '@testing-library/react-native';

import { showAlert } from '@/device/alert';
import { checkPermission, requestNotifications } from '@/device/notifications';
import { storage } from '@/device/storage';
import { requestTracking } from '@/device/tracking';

import { WalkthroughView } from './WalkthroughView';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
  useFocusEffect: jest.requireActual('react').useEffect,
}));
jest.mock('@/device/platform', () => ({ systemName: 'ios' }));
jest.mock('@/device/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/device/tracking', () => ({ requestTracking: jest.fn(async () => {}) }));
jest.mock('@/device/notifications', () => ({
  checkPermission: jest.fn(async () => false),
  requestNotifications: jest.fn(async () => {}),
}));
const mockCommons = { StateMachine: { send: jest.fn() } };
jest.mock('@/framework/commerce/useCommons', () => ({ useCommons: () => mockCommons }));
const mockHooks = { useTopSearches: jest.fn(async () => null) };
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: mockHooks }),
}));

const ways = {
  continue: true,
  continueText: 'Iniciar sesión',
  continueUrl: '',
  signup: false,
  signupText: 'Registrarme',
  signupUrl: '/auth/signup',
  guest: true,
  guestText: 'Iniciar sesión más tarde',
  guestUrl: '/home',
};

beforeEach(() => jest.clearAllMocks());

async function open() {
  render(<WalkthroughView props={ways} />);
  await act(async () => {});
}

test('shows the ways on that are switched on and lead somewhere', async () => {
  await open();
  expect(screen.getAllByRole('link')).toHaveLength(1);
  expect(screen.getByText('Iniciar sesión más tarde')).toBeTruthy();
});

test('asks about notifications unless they are allowed, and about tracking after that', async () => {
  jest.mocked(requestTracking).mockRejectedValue(new Error('Sin respuesta'));
  await open();
  expect(requestNotifications).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledWith('Error', 'Sin respuesta');

  jest.mocked(checkPermission).mockResolvedValue(true);
  await open();
  expect(requestNotifications).toHaveBeenCalledTimes(1);
  expect(requestTracking).toHaveBeenCalledTimes(2);
});

test.each([
  ['false', 'true'],
  ['true', 'true'],
  [null, null],
])('the mark of the first launch goes from %s to %s', async (before, after) => {
  await (before ? storage.setItem('clearCookies', before) : storage.removeItem('clearCookies'));
  await open();
  expect(await storage.getItem('clearCookies')).toBe(after);
});
