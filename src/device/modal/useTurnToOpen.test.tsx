import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Modal as PhoneModal, Text } from 'react-native';

import { Modal } from '.';

jest.unmock('./movingTime');

const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);
const closeAll = () => act(() => jest.advanceTimersByTime(500));

/** How the system alone is told to close and to open what is still drawn. */
const setNativeProps = jest.fn();
beforeAll(() => {
  jest.useFakeTimers();
  Object.assign(PhoneModal.prototype, { setNativeProps });
});
// The test before has just closed its own.
beforeEach(() => {
  closeAll();
  setNativeProps.mockClear();
});

test('what makes way is never open together with anything else, nor while that closes', () => {
  const home = (isAsking: boolean) => (
    <>
      <Modal makesWay>
        <Text>Inicia sesión</Text>
      </Modal>
      <Modal visible={isAsking}>
        <Text>¿Deseas cambiar de tienda?</Text>
      </Modal>
    </>
  );

  render(home(false));
  expect(shown()).toEqual(['Inicia sesión']);
  screen.rerender(home(true));
  expect(shown()).toEqual([]);
  closeAll();
  expect(shown()).toEqual(['¿Deseas cambiar de tienda?']);
  screen.rerender(home(false));
  expect(shown()).toEqual([]);
  closeAll();
  expect(shown()).toEqual(['Inicia sesión']);
});

test('of two that make way the second waits until the first has closed', () => {
  const home = (isInviting: boolean, isTalking: boolean) => (
    <>
      <Modal makesWay visible={isTalking}>
        <Text>Nua</Text>
      </Modal>
      <Modal makesWay visible={isInviting}>
        <Text>Inicia sesión</Text>
      </Modal>
    </>
  );

  render(home(true, false));
  screen.rerender(home(true, true));
  expect(shown()).toEqual(['Inicia sesión']);
  screen.rerender(home(false, true));
  expect(shown()).toEqual([]);
  closeAll();
  expect(shown()).toEqual(['Nua']);
});

test('after something else has made both go, only the first of them comes back', () => {
  const home = (isInviting: boolean, isAsking = false) => (
    <>
      <Modal makesWay visible={isInviting}>
        <Text>Inicia sesión</Text>
      </Modal>
      <Modal makesWay>
        <Text>Nua</Text>
      </Modal>
      <Modal visible={isAsking}>
        <Text>¿Eres mayor de edad?</Text>
      </Modal>
    </>
  );

  render(home(false));
  screen.rerender(home(true));
  screen.rerender(home(true, true));
  closeAll();
  expect(shown()).toEqual(['¿Eres mayor de edad?']);
  screen.rerender(home(true));
  closeAll();
  expect(shown()).toEqual(['Nua']);
});

test('an iPhone opens what else is wanted one after the other, and within a window before that closes', () => {
  const home = (isSearching: boolean, isScanning: boolean) => (
    <>
      <Modal visible={isSearching}>
        <Text>Buscar</Text>
        <Modal visible={isScanning}>
          <Text>Escanear</Text>
        </Modal>
      </Modal>
      <Modal>
        <Text>Tu sesión ha expirado</Text>
      </Modal>
      <Modal>
        <Text>¡La orden fue entregada!</Text>
      </Modal>
    </>
  );

  render(home(true, false));
  closeAll();
  expect(shown()).toEqual(['Buscar']);
  screen.rerender(home(true, true));
  expect(shown()).toEqual(['Buscar', 'Escanear']);
  // The outer one closes once the inner one has gone.
  screen.rerender(home(false, true));
  expect(setNativeProps.mock.calls).toEqual([[{ visible: false }]]);
  expect(shown()).toEqual(['Buscar', 'Escanear']);
  closeAll();
  expect(shown()).toEqual([]);
  closeAll();
  expect(shown()).toEqual(['Tu sesión ha expirado']);
});

test('what is open on a covered screen is in nobody’s way, and waits for its turn to come back', () => {
  const listeners = new Set<() => void>();
  let isFocused = true;
  const cart = {
    isFocused: () => isFocused,
    addListener: (_event: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const focus = (isCart: boolean) =>
    act(() => {
      isFocused = isCart;
      listeners.forEach((tell) => tell());
    });
  const app = (isAsking: boolean) => (
    <>
      <NavigationContext value={cart as never}>
        <Modal>
          <Text>¿Un último antojo?</Text>
        </Modal>
      </NavigationContext>
      <Modal visible={isAsking}>
        <Text>¿Deseas cambiar de tienda?</Text>
      </Modal>
    </>
  );

  render(app(false));
  const text = screen.getByText('¿Un último antojo?');
  focus(false);
  expect(setNativeProps.mock.calls).toEqual([[{ visible: false }]]);
  screen.rerender(app(true));
  closeAll();
  screen.getByText('¿Deseas cambiar de tienda?');
  focus(true);
  screen.rerender(app(false));
  expect(setNativeProps).toHaveBeenCalledTimes(1);
  closeAll();
  expect(setNativeProps.mock.lastCall).toEqual([{ visible: true }]);
  expect(screen.getByText('¿Un último antojo?')).toBe(text);
});
