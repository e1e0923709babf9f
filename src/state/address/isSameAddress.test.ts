import { isSamePlace } from './isSameAddress';

const farm = { city: 'La Unión', state: 'Antioquia', street: 'Calle 5 # 10-20' };

test.each([
  ['in another department', { ...farm, state: 'Nariño' }, false],
  ['written by somebody else', { ...farm, state: 'ANTIOQUIA', city: 'LA UNION' }, true],
  ['without a department', { ...farm, state: undefined }, true],
  ['on another floor', { ...farm, complement: 'Piso 2' }, false],
])('a place %s', (_, other, isSame) => {
  expect([isSamePlace(farm, other), isSamePlace(other, farm)]).toEqual([isSame, isSame]);
});
