import { act, renderHook } from '@testing-library/react-native';

import { useReopening } from './useReopening';

test('opens the page that was last, though another address is told right after', () => {
  const checkout = 'https://shop.example/checkout';
  const { result } = renderHook(() => useReopening({ uri: checkout, onFailed: jest.fn() }));
  for (const bank of ['https://banco.example/1', 'https://banco.example/2']) {
    act(() => {
      result.current.noteAddress(bank);
      result.current.reopen();
      result.current.noteAddress(checkout);
    });
    expect(result.current.source.uri).toBe(bank);
  }
});
