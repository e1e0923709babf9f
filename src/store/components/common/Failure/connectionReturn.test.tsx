/*
 * Checks that a failed load and a failed picture are tried again by themselves, for each of the
 * two events that can set this off. Both sources of events are mocked, and a test plays an event
 * by calling the callback that was handed to the mock.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Picture } from '@/device/picture';
import { onConnectionReturn } from '@/device/reachability';
import { onLateReturn } from '@/framework/navigation/onLateReturn';

import { ImageOr } from '../primitives/ImageOr';
import { LoadFailure } from './LoadFailure';

// The mock has to return a function, as the hook calls the result when it stops listening.
jest.mock('@/device/reachability', () => ({ onConnectionReturn: jest.fn(() => () => {}) }));
jest.mock('@/framework/navigation/onLateReturn', () => ({
  onLateReturn: jest.fn(() => () => {}),
}));

describe.each([
  ['a lost connection is back', onConnectionReturn],
  ['the customer is back after a long time', onLateReturn],
])('once %s', (_, onReturn) => {
  // Runs the callback registered last, so something that has failed must be on the screen before.
  const comeBack = () => act(() => jest.mocked(onReturn).mock.lastCall![0]());

  test('what has failed is tried again', () => {
    const retry = jest.fn();
    render(<LoadFailure title="No pudimos cargar la lista" retry={retry} />);
    comeBack();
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
    comeBack();
    expect(screen.queryByText('Sin foto')).toBeNull();
  });
});
