import { eventEnd } from './eventEnd';

test.each([
  ['Hasta 5 de mayo 2025', 'Finalizó el 5 de mayo, 2025'],
  ['Hasta 5 de mayo', 'Finalizó el 5 de mayo,'],
  ['Hasta mayo 2025', 'Finalizó el mayo 2025'],
  ['Del 1 al 5 de mayo', 'Del 1 al 5, de mayo'],
  [undefined, ''],
])('%s: %s', (validity, text) => {
  expect(eventEnd(validity)).toBe(text);
});
