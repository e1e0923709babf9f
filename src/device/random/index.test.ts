import { getRandomValues } from 'expo-crypto';

import { secureRandomInt } from '.';

jest.mock('expo-crypto', () => ({ getRandomValues: jest.fn() }));

test('draws again where a number would favour the small results', () => {
  const draw = jest.mocked(getRandomValues);
  for (const drawn of [2 ** 32 - 1, 2 ** 32 - 6, 2 ** 32 - 7]) {
    draw.mockReturnValueOnce(Uint32Array.of(drawn));
  }
  expect(secureRandomInt(10)).toBe(9);
  expect(draw).toHaveBeenCalledTimes(3);
});
