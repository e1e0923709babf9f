/*
 * Puts damaged data into storage before the store of open orders is first loaded, and checks what
 * two homes make of it. Polling is silenced, so whatever shows comes from storage.
 */
import { act, renderHook } from '@testing-library/react-native';

import { storage } from '@/device/storage';

jest.mock('@/framework/navigation/usePolling', () => ({ usePolling: () => {} }));
jest.mock('@/framework/screens/ExtensionProvider', () => ({ useExtension: () => ({}) }));

test('what a phone has stored in the place of open orders is left out', async () => {
  const found = {
    main: [null, 5, { id: '1' }, { id: '2', chat: { chatUrl: '', picker: 'Luz' } }],
    express: { id: '3' },
  };
  await storage.setItem('open-orders-storage', JSON.stringify({ state: { found }, version: 0 }));
  // Loaded only now, because the store reads storage as its module is evaluated.
  const { useOpenOrders } = jest.requireActual<typeof import('./useOpenOrders')>('./useOpenOrders');
  const { result } = renderHook(() => [useOpenOrders('main'), useOpenOrders('express')]);
  await act(async () => {});
  // The chat's address isn't stored, so it is missing until the courier has been asked for it.
  const known = { id: '2', chat: { picker: 'Luz' }, isCancelling: false };
  // `toEqual` passes over keys that are undefined, here `progress` and `chatUrl`.
  expect(result.current).toEqual([[known], []]);
});
