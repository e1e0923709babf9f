import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { CoverableScreen, ScreenCover } from '@/framework/screens/ScreenCover';
import { toastHost } from '@/framework/toasts/toastHost';

import { RecommendationModal } from './RecommendationModal';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));
jest.mock('@/framework/navigation/useIsSignedIn', () => ({ useIsSignedIn: () => false }));

beforeEach(() => jest.useFakeTimers());

const invitation = (isActive?: boolean) => (
  <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
    <RecommendationModal props={{ isActiveComponentCms: isActive }} />
  </SafeAreaInsetsContext>
);
const passSeconds = (count: number) => act(() => jest.advanceTimersByTime(count * 1000));
const title = '¿Quieres recomendaciones a tu medida? ¡Accede ahora!';
const isShown = () => screen.queryByText(title) !== null;

test("a phone's way back leaves it open; closed, it stays so until its screen is opened again", () => {
  render(invitation(true));
  expect(isShown()).toBe(false);
  passSeconds(2);
  fireEvent(screen.getByText(title), 'requestClose');
  expect(isShown()).toBe(true);

  fireEvent.press(screen.getAllByRole('button', { name: 'Cerrar' })[0]!);
  passSeconds(2);
  expect(isShown()).toBe(false);

  for (mockIsFocused of [false, true]) {
    screen.rerender(invitation(true));
    expect(isShown()).toBe(mockIsFocused);
  }
});

test('it comes only where the content team wants it', () => {
  render(invitation());
  passSeconds(2);
  expect(isShown()).toBe(false);
});

test('it waits until nothing lies over its screen, nor a promotion follows an update', () => {
  const home = (popUp: boolean) => (
    <CoverableScreen>
      {invitation(true)}
      {popUp && <ScreenCover>{null}</ScreenCover>}
    </CoverableScreen>
  );
  // What lies below a pop-up is hidden, but a phone draws a modal over everything.
  const isDrawn = () => screen.queryByText(title, { includeHiddenElements: true }) !== null;
  render(home(true));
  passSeconds(2);
  expect(isDrawn()).toBe(false);
  screen.rerender(home(false));
  passSeconds(0.1);
  screen.rerender(home(true));
  passSeconds(2);
  expect(isDrawn()).toBe(false);
  screen.rerender(home(false));
  expect(isDrawn()).toBe(false);
  passSeconds(1);
  expect(isDrawn()).toBe(true);
});

test('it leaves a notice that leads somewhere to be tapped', () => {
  toastHost.show({ type: 'error', text1: 'Elige tu dirección', autoHide: false, onPress() {} });
  render(invitation(true));
  passSeconds(2);
  expect(isShown()).toBe(false);
  act(toastHost.hide);
  expect(isShown()).toBe(true);
});
