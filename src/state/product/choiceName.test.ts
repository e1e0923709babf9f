import { choiceName } from './choiceName';

test.each([
  ['#1d4ed8', 'Azul'],
  ['#d32f2f', 'Rojo'],
  ['#F2C230', 'Amarillo'],
  ['#2e8b57', 'Verde'],
  ['#e9ecef', 'Blanco'],
  ['#23272b', 'Negro'],
  ['#000', 'Negro'],
  ['#ec6a9c', 'Rosado'],
  ['#7b1e3b', 'Vinotinto'],
])('%s is called %s', (colour, name) => {
  expect(choiceName(colour)).toBe(name);
});

test.each(['Azul', '#12', '#1 grande'])('%s is no colour code, and called so', (value) => {
  expect(choiceName(value)).toBe(value);
});
