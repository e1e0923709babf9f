import { nothing, tooLate } from '@/framework/requests/Reply';
import { forgetCustomer } from '@/framework/storage/sessionCookies';

import { validateSession } from '../session/validateSession';
import { userServiceFetch } from '../token/userServiceFetch';
import { readAllPoints } from './readPoints';
import { reportPoints } from './reportPoints';

jest.mock('../session/validateSession');
jest.mock('../token/userServiceFetch');
jest.mock('./reportPoints');

test('a sign-out is no outage of the points', async () => {
  jest.mocked(validateSession).mockResolvedValue(undefined);
  jest.mocked(userServiceFetch).mockImplementation(async () => {
    await forgetCustomer();
    return nothing;
  });
  expect(await readAllPoints({})).toBe(nothing);
  expect(reportPoints).not.toHaveBeenCalled();
});

test('who has waited for a silent session waits no second time for silent points', async () => {
  jest.useFakeTimers();
  const givenUp = <Result>(result: Result) =>
    new Promise<Result>((resolve) => setTimeout(() => resolve(result), 15_000));
  jest.mocked(validateSession).mockImplementation(() => givenUp(undefined));
  jest.mocked(userServiceFetch).mockImplementation(() => givenUp(tooLate));
  const told = jest.fn();
  readAllPoints({}).then(told);
  await jest.advanceTimersByTimeAsync(18_000);
  expect(told).toHaveBeenCalledWith(tooLate);
});
