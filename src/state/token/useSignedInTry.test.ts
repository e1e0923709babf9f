/*
 * Drives useSignedInTry with work that gives prepared outcomes and a sign-in check that is mocked.
 * What matters is how often the work runs and what reaches the screen: a refusal leads to one
 * check and at most one more try.
 */
import { renderHook } from '@testing-library/react-native';

import { forgetCustomer } from '@/framework/storage/sessionCookies';

import { useSignedInTry } from './useSignedInTry';

const mockValidate = jest.fn();
jest.mock('./useTokenManagement', () => ({
  useTokenManagement: () => ({ validateOAuthToken: mockValidate }),
}));

const isRefused = (outcome: string) => outcome === 'refused';

// The third column is what the check resolves to: undefined leaves the session standing, null
// means that it has ended. The number of outcomes is also the number of tries expected.
it.each([
  ['does once what is done', ['done'], undefined, 'done'],
  ['does again what a renewed sign-in may do', ['refused', 'done'], undefined, 'done'],
  [
    'tells what is refused to a customer in good standing',
    ['refused', 'refused'],
    undefined,
    'refused',
  ],
  ['asks nothing more for an ended session', ['refused'], null, null],
])('%s', async (_, outcomes, check, expected) => {
  mockValidate.mockResolvedValue(check);
  const ahead = [...outcomes];
  const work = jest.fn(async () => ahead.shift()!);
  const { result } = renderHook(useSignedInTry);
  expect(await result.current(work, isRefused)).toBe(expected);
  expect(work).toHaveBeenCalledTimes(outcomes.length);
});

it('checks no sign-in of who has signed out meanwhile', async () => {
  // The table above has left calls behind, which would fail the last expectation.
  mockValidate.mockClear();
  const { result } = renderHook(useSignedInTry);
  // The customer goes while the work is running, so the watch for a sign-out has to start before
  // it.
  const leave = async () => {
    await forgetCustomer();
    return 'refused';
  };
  expect(await result.current(leave, isRefused)).toBeNull();
  expect(mockValidate).not.toHaveBeenCalled();
});

// The rejection is caught and counts as no verdict, so the work runs again and its second refusal
// is returned instead of an error.
it('has an answer for its screen when the sign-in could not be checked', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  mockValidate.mockRejectedValue(new Error('No se pudo obtener el auth token de VTEX'));
  const { result } = renderHook(useSignedInTry);
  expect(await result.current(async () => 'refused', isRefused)).toBe('refused');
});
