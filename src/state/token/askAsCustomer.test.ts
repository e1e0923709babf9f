import { cookieJar } from '@/device/cookies';
import { answered, nothing, refusal } from '@/framework/requests/Reply';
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

test('what was answered for a customer reaches nobody once they have signed out', async () => {
  const late = async () => {
    await forgetCustomer();
    return answered('Calle 72 # 10-07');
  };
  expect(await askAsCustomer({}, late)).toBe(nothing);
});

test('nothing is asked again for who signs out while their sign-in is looked at', async () => {
  const request = jest.fn(async () => refusal('Only for customers'));
  const read = jest.spyOn(cookieJar, 'get').mockResolvedValueOnce({});
  read.mockImplementationOnce(async () => {
    await forgetCustomer();
    return {};
  });
  expect(await askAsCustomer({}, request)).toBe(nothing);
  expect(request).toHaveBeenCalledTimes(1);
});
