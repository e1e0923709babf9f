import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { useReopening } from './useReopening';

test('opens the page that was last, though another address is told right after', () => {
  AppState.currentState = 'active';
  const checkout = 'https://shop.example/checkout';
  const bank = 'https://banco.example/1';
  const { result } = renderHook(() => useReopening({ uri: checkout, onFailed: jest.fn() }));
  act(() => {
    result.current.noteAddress(bank);
    result.current.handleLoss();
    result.current.noteAddress(checkout);
  });
  expect(result.current.source.uri).toBe(bank);
});
