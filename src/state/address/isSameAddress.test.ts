import { isSamePlace } from './isSameAddress';

const farm = { city: 'La Unión', state: 'Antioquia', street: 'Calle 5 # 10-20' };

test.each([
  ['in another department', { ...farm, state: 'Nariño' }, false],
  ['written by somebody else', { ...farm, state: 'ANTIOQUIA', city: 'LA UNION' }, true],
  ['without a department', { ...farm, state: undefined }, true],
  ['on another floor', { ...farm, complement: 'Piso 2' }, false],
  ['with the number of its house apart', { ...farm, street: 'Calle 5 #', number: '10-20' }, true],
  ['in the next house', { ...farm, street: 'Calle 5 #', number: '10-22' }, false],
  ['that names a telephone', { ...farm, number: '300-123-4567' }, true],
  ['that names its house twice', { ...farm, number: '10-20' }, true],
])('a place %s', (_, other, isSame) => {
  expect([isSamePlace(farm, other), isSamePlace(other, farm)]).toEqual([isSame, isSame]);
});
