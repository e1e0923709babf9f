/*
 * Checks with tables which names count as ids and which pairs count as one address.
 */
import { isSameAddress } from '@/state/address/isSameAddress';

import { esIdAleatorio } from './addressNames';

// Without hyphens, 32 hex digits count only if the 13th is 4 and the 17th is 8, 9, a or b.
// "Trabajo1" is one character too short.
test.each([
  ['Casa', false],
  ['Casa 2', false],
  ['Trabajo1', false],
  ['.5', false],
  ['a1b2c3d4e5', true],
  ['Oficina2024', true],
  ['123456789', true],
  ['-12.5', true],
  ['6f9619ff8b86d011b42d00cf4fc964ff', false],
  ['6f9619ff8b864011b42d00cf4fc964ff', true],
  ['6F9619FF-8B86-D011-B42D-00CF4FC964FF', true],
  [undefined, false],
])('an id in the place of a name: %s', (name, expected) =>
  expect(esIdAleatorio(name)).toBe(expected),
);

test.each([
  [{ id: 'a', addressId: 'Casa' }, { id: 'a', addressId: 'x' }, true],
  [{ id: 'Casa' }, { id: 'a', addressId: 'Casa' }, true],
  [{ id: 'a', addressId: 'Casa' }, { id: '', addressId: 'Casa' }, true],
  [{ id: 'a', addressId: 'x' }, { id: 'b', addressId: 'y' }, false],
  [{ id: '', addressId: undefined }, { id: '', addressId: undefined }, false],
])('%j and %j', (one, other, expected) => {
  expect(isSameAddress(one, other)).toBe(expected);
  // The order of the two must not matter.
  expect(isSameAddress(other, one)).toBe(expected);
});
