import { tooLate } from '@/framework/requests/Reply';

import { validateSession } from '../session/validateSession';
import { userServiceFetch } from '../token/userServiceFetch';
import { readAllPoints } from './readPoints';

jest.mock('../session/validateSession');
jest.mock('../token/userServiceFetch');
jest.mock('./reportPoints');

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
