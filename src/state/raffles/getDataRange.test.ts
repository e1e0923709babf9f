import { getDataRange } from './getDataRange';

test.each([
  ['2024-03-01', '2024-03-31', 'active', 'Válido del 01 al 31 de Marzo, 2024'],
  ['2024-03-01', '2024-04-15', 'active', 'Del 01 al Marzo de 2024 al 15 de Abril del 2024'],
  ['2023-12-20', '2024-01-10', 'active', 'Del 20 al Diciembre de 2023 al 10 de Enero del 2024'],
  ['2023-03-01', '2024-03-10', 'active', 'Del 01 al Marzo de 2023 al 10 de Marzo del 2024'],
  ['2024-03-01', '2024-04-15', 'finished', 'Finalizó el 15 de Abril, 2024'],
  ['', '2024-04-15', 'finished', 'Finalizó el 15 de Abril, 2024'],
  ['', '2024-04-15', 'active', undefined],
  ['2024-03-01', '2024-13-15', 'active', undefined],
  ['2024-03-01', '2024-00-15', 'finished', undefined],
  ['2024-03-01', '15/04/2024', 'finished', undefined],
] as const)('from %s to %s, %s: %s', (start, end, status, text) => {
  expect(getDataRange(start, end, status)).toBe(text);
});
