import { secureRandomInt } from '@/device/random';

import { randomPassword } from './randomPassword';

jest.mock('@/device/random', () => ({ secureRandomInt: jest.fn() }));

const draw = jest.mocked(secureRandomInt);

test('holds four runs of one kind each, in an order that is drawn too', () => {
  draw.mockImplementation((limit) => limit - 1);
  expect(randomPassword(16)).toBe('9999====ZZZZzzzz');
  draw.mockReturnValue(0);
  expect(randomPassword(10)).toBe('aaaAAA$$$000');
});

test('a length of nothing gives an empty password', () => {
  expect(randomPassword(0)).toBe('');
  expect(randomPassword(-4)).toBe('');
});
