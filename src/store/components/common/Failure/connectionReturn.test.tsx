import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Picture } from '@/device/picture';
import { onConnectionReturn } from '@/device/reachability';

import { ImageOr } from '../primitives/ImageOr';
import { LoadFailure } from './LoadFailure';

jest.mock('@/device/reachability', () => ({ onConnectionReturn: jest.fn(() => () => {}) }));
const reconnect = () => act(() => jest.mocked(onConnectionReturn).mock.lastCall![0]());

test('what has failed is tried again once a lost connection is back', () => {
  const retry = jest.fn();
  render(<LoadFailure title="No pudimos cargar la lista" retry={retry} />);
  reconnect();
  expect(retry).toHaveBeenCalledTimes(1);
});

test('a picture that could not be had gets another chance', () => {
  render(
    <ImageOr src="arroz.png" width={10} height={10}>
      <Text>Sin foto</Text>
    </ImageOr>,
  );
  fireEvent(screen.UNSAFE_getByType(Picture), 'error');
  expect(screen.getByText('Sin foto')).toBeTruthy();
  reconnect();
  expect(screen.queryByText('Sin foto')).toBeNull();
});
