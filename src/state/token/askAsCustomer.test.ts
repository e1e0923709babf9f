import { nothing, refusal } from '@/framework/requests/Reply';
import { forgetCustomer } from '@/framework/storage/sessionCookies';

import { askAsCustomer } from './askAsCustomer';
import { validateOAuthToken } from './validateOAuthToken';

jest.mock('./validateOAuthToken', () => ({ validateOAuthToken: jest.fn(async () => {}) }));

test('a refusal has the sign-in checked, but not of who has signed out meanwhile', async () => {
  const no = refusal('Only for customers');
  expect(await askAsCustomer({}, async () => no)).toBe(no);
  expect(validateOAuthToken).toHaveBeenCalledTimes(1);

  const leave = async () => {
    await forgetCustomer();
    return no;
  };
  expect(await askAsCustomer({}, leave)).toBe(nothing);
  expect(validateOAuthToken).toHaveBeenCalledTimes(1);
});
