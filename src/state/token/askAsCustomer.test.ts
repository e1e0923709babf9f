import { nothing, refusal } from '@/framework/requests/Reply';
import { forgetCustomer } from '@/framework/storage/sessionCookies';

import { askAsCustomer } from './askAsCustomer';
import { checkSignIn } from './checkSignIn';

jest.mock('./checkSignIn', () => ({ checkSignIn: jest.fn(async () => {}) }));

test('a refusal has the sign-in checked, but not of who has signed out meanwhile', async () => {
  const no = refusal('Only for customers');
  expect(await askAsCustomer({}, async () => no)).toBe(no);
  expect(checkSignIn).toHaveBeenCalledTimes(1);

  const leave = async () => {
    await forgetCustomer();
    return no;
  };
  expect(await askAsCustomer({}, leave)).toBe(nothing);
  expect(checkSignIn).toHaveBeenCalledTimes(1);
});
