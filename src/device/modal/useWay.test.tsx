import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Modal } from '.';

test('what makes way is never open together with anything else, nor while that closes', () => {
  jest.useFakeTimers();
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
  const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);
  const closeAll = () => act(() => jest.advanceTimersByTime(500));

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
