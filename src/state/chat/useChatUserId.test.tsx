import { renderHook, waitFor } from '@testing-library/react-native';

import { useChatUserId } from './useChatUserId';

let mockIsSignedIn = false;
let mockUser: { id?: string; email?: string; onLoaderData?: boolean } | null = null;
const mockFindUser = jest.fn();
jest.mock('@/framework/navigation/useIsSignedIn', () => ({
  useIsSignedIn: () => mockIsSignedIn,
}));
jest.mock('@/framework/machines/useGlobalState', () => ({
  useGlobalState: () => ({ authentication: { actor: [{ context: { user: mockUser } }] } }),
}));
jest.mock('@/framework/screens/ExtensionProvider', () => ({
  useExtension: () => ({ hooks: { useGetUserID: mockFindUser } }),
}));

/** Opens the chat, as a customer with this id or as a guest. */
async function open(customer?: string) {
  mockIsSignedIn = !!customer;
  mockUser = customer ? { id: customer } : { email: 'ana@example.co' };
  const { result, unmount } = renderHook(useChatUserId);
  await waitFor(() => expect(result.current.userId || result.current.hasFailed).toBeTruthy());
  unmount();
  return result.current.userId;
}

test('a guest stays the same one until somebody signs in', async () => {
  let guests = 0;
  mockFindUser.mockImplementation(async ({ env }) => ({
    useGetUserID: { userId: env.id || `guest ${++guests}` },
  }));
  const known = [await open(), await open(), await open('ana'), await open()];
  expect(known).toEqual(['guest 1', 'guest 1', 'ana', 'guest 2']);
});

test('who has signed in is no guest while their profile is still to come', async () => {
  mockFindUser.mockClear();
  mockIsSignedIn = true;
  mockUser = null;
  const { result, rerender } = renderHook(useChatUserId);
  expect(mockFindUser).not.toHaveBeenCalled();
  mockUser = { id: 'ana' };
  rerender({});
  await waitFor(() => expect(result.current.userId).toBe('ana'));
});

test('a customer whose profile has no id can talk with her too', async () => {
  mockIsSignedIn = true;
  mockUser = { onLoaderData: true };
  const { result } = renderHook(useChatUserId);
  await waitFor(() => expect(result.current.userId).toMatch(/^guest/));
});
