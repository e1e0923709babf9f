import { widthOf, write } from './lettering';

const style = { size: 1000, weight: 'bold', ink: '#fff' } as const;
const contours = (words: string) =>
  / d="(.*)"/
    .exec(write(words, 0, 0, style))![1]!
    .split('Z')
    .filter(Boolean);

test.each([
  ['o', 2],
  ['ó', 3],
  ['ñ', 2],
  ['¡', 2],
  [' ', 0],
])('the letter "%s" has %d outlines, of finite numbers', (letter, count) => {
  expect(contours(letter)).toHaveLength(count);
  expect(contours(letter).join('')).toMatch(/^[\d\s.MLQ-]*$/);
});

test('letters stand one after another, as wide as the typeface has them', () => {
  expect(widthOf('ó', 'bold')).toBe(widthOf('o', 'bold'));
  const [first, second] = contours('ll').map((outline) => Number(/M(\S+)/.exec(outline)![1]));
  expect(second! - first!).toBe(widthOf('l', 'bold') * 1000);
});
