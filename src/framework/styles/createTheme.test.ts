import theme from '@/theme';

import type { Theme } from '../documents';

import { createTheme } from './createTheme';

const withPalette = (changes: object) =>
  ({ ...theme, palette: { ...theme.palette, ...changes } }) as unknown as Theme;

test('the shipped theme passes whole', () => {
  expect(createTheme(theme)).toEqual(theme);
});

test('numbers and texts are converted to the form that a rule names; unknown keys pass', () => {
  const given = {
    ...withPalette({ type: 7, brand: { main: '#123' } }),
    spacing: ['4', 8],
    typography: { h1: { fontWeight: '700', lineHeight: 20 }, h9: 'free' },
  };
  expect(createTheme(given as unknown as Theme)).toMatchObject({
    spacing: [4, 8],
    palette: { type: '7', brand: { main: '#123' } },
    typography: { h1: { fontWeight: 700, lineHeight: 20 }, h9: 'free' },
  });
});

test.each([
  ['no variant', withPalette({ type: undefined })],
  ['an empty variant', withPalette({ type: '' })],
  ['a colour group left out', withPalette({ warning: undefined })],
  ['a colour group without its main shade', withPalette({ error: { light: '#fff' } })],
  ['a spacing that is no number', { ...theme, spacing: [0, 'wide'] } as unknown as Theme],
])('refuses %s', (_, broken) => {
  expect(() => createTheme(broken)).toThrow();
});
