import { dataCountry } from './dataCountry';
import { findCityByDane } from './findCityByDane';
import { findDaneByCity } from './findDaneByCity';

const bogota = { department: 'Bogotá, D.C.', city: 'Bogotá, D.C.' };

test.each([
  ['11001', bogota],
  // Several departments have a Rionegro.
  ['68615', { department: 'Santander', city: 'Rionegro' }],
  ['99999', null],
  ['', null],
  [undefined, null],
  [11001, null],
])('the municipality with the code %p', (code, place) =>
  expect(findCityByDane(code, dataCountry)).toEqual(place),
);

test.each([
  ['bogota, d.c.', 'BOGOTÁ, D.C.', '11001'],
  [' Antioquia ', 'rionegro', '05615'],
  ['Santander', 'Rionegro', '68615'],
  ['Santander', 'Leticia', null],
  ['Atlántida', 'Rionegro', null],
  ['', '', null],
])('the code of %p, %p', (department, city, code) =>
  expect(findDaneByCity(department, city, dataCountry)).toBe(code),
);
