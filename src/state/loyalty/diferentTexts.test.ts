import { diferentTexts } from './diferentTexts';

test.each<[string, string | undefined, string[] | undefined]>([
  ['a sentence each', 'Compra más. Suma puntos', ['Compra más.', 'Suma puntos.']],
  ['one full stop at the end', 'Suma 100. Paga.', ['Suma 100.', 'Paga.']],
  ['no end after an accent', 'Aquí está. Úsalo', ['Aquí está. Úsalo.']],
  ['no end within a line', 'Uno.\nDos. \n Tres. ', ['Uno.\nDos.', 'Tres.']],
  ['nothing without a text', undefined, undefined],
])('%s', (_, content, expected) => {
  expect(diferentTexts({ id: 1, button: '', title: '', content })).toEqual(expected);
});
