import type { AuthenticationUser } from '../machines/authentication/definition';
import { receiverOf } from './deliveryOf';

let mockCustomer: AuthenticationUser;
jest.mock('../session/signedInUser', () => ({ customerRecord: () => mockCustomer }));

const [before, now] = ['300 111 2233', '3114445566'];

test.each([
  ['Luz', 'Mora', 'LUZ MORA', now],
  ['Luz', 'Mora', 'Luz Marina Mora', now],
  ['Luz Marina', 'Mora Gil', 'Luz Mora', now],
  ['Luz', 'Mora', undefined, now],
  ['Luz', '', 'Luz', now],
  // These can be somebody else.
  ['Luz', 'Mora', 'Luz', before],
  ['Luz Marina', 'Mora', 'Luz Marina', before],
  ['Luz', '', 'Luz Mora', before],
  ['Luz', 'Mora', 'Luz Gil', before],
  ['Luz Marina', 'Mora', 'Marina Mora', before],
  ['', '', 'Luz Mora', before],
])('of "%s" "%s" an address for "%s" has the telephone %s', (...given) => {
  const [firstName, lastName, receiverName, number] = given;
  mockCustomer = { firstName, lastName, homePhone: now };
  expect(receiverOf({ receiverName, number: before }).number).toBe(number);
});
