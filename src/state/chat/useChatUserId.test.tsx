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

/** Opens the chat, as this customer or as a guest. */
async function open(customer?: { id: string; onLoaderData?: boolean }) {
  mockIsSignedIn = !!customer;
  mockUser = customer ?? { email: 'ana@example.co' };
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
  const known = [await open(), await open(), await open({ id: 'ana' }), await open()];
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

test('a customer whose profile has no id goes on with their own talk, and not with the guest’s before them', async () => {
  let others = 0;
  mockFindUser.mockImplementation(async () => ({ useGetUserID: { userId: `user ${++others}` } }));
  const guest = await open();
  const customer = { id: '', onLoaderData: true };
  const talks = [await open(customer), await open(customer)];
  expect(talks[0]).not.toBe(guest);
  expect(talks[1]).toBe(talks[0]);
});
