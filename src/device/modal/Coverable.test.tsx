import { fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, Modal as PhoneModal, Text, TextInput } from 'react-native';

import { Modal } from '.';
import { leaveApp } from '../backButton';
import { CoverProvider } from './Coverable';

jest.mock('../backButton', () => ({ leaveApp: jest.fn() }));

test('a cover lies in what is open too, which stays as it is and out of reach', () => {
  const close = jest.fn();
  const closeKeyboard = jest.spyOn(Keyboard, 'dismiss');
  const sheet = (cover: string | null) => (
    <CoverProvider value={cover && <Text>{cover}</Text>}>
      <Modal onRequestClose={close}>
        <TextInput accessibilityLabel="Nombre" />
      </Modal>
    </CoverProvider>
  );
  const pressBack = () => fireEvent(screen.UNSAFE_getByType(PhoneModal), 'requestClose');
  render(sheet(null));
  const field = screen.getByLabelText('Nombre');
  expect(closeKeyboard).not.toHaveBeenCalled();

  screen.rerender(sheet('Sin conexión'));
  expect(closeKeyboard).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Sin conexión')).toBeTruthy();
  expect(screen.queryByLabelText('Nombre')).toBeNull();
  pressBack();
  expect(leaveApp).toHaveBeenCalledTimes(1);
  expect(close).not.toHaveBeenCalled();

  screen.rerender(sheet(null));
  expect(screen.queryByText('Sin conexión')).toBeNull();
  expect(screen.getByLabelText('Nombre')).toBe(field);
  pressBack();
  expect(close).toHaveBeenCalledTimes(1);
});
