import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Modal } from '.';

const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);
const closeAll = () => act(() => jest.advanceTimersByTime(500));

beforeAll(() => void jest.useFakeTimers());
// The test before has just closed its own.
beforeEach(closeAll);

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
