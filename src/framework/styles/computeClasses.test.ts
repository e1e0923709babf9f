import theme from '@/theme';

import { computeClasses } from './computeClasses';

test.each([
  ['{spacing[2]}', 8],
  ['{spacing[6]}', 55],
  ['{fontSize[14]}', 45],
  ['{fonts.primary.bold}', 'Montserrat-Bold'],
  ['{palette.gray.800}', '#424242'],
  ['{palette.gray.C100}', 'rgba(240,240,240,0.2)'],
  ['{palette.primary.buttonLight}', '#48009529'],
  ['{palette.statusBar}', theme.palette.statusBar],
  ['{palette.nowhere.main}', undefined],
  ['{spacing[8]}', undefined],
  ['1px {spacing[2]}', undefined],
  ['40deg', '40deg'],
  ['}{', '}{'],
])('%s becomes %j', (text, value) => {
  expect(computeClasses({ style: { property: text } }, theme).style.property).toBe(value);
});

test('resolves the given map itself, at any depth, once for a sheet under two names', () => {
  const sheet = {
    box: {
      flex: 1,
      color: null,
      shadowOffset: { width: 0, height: '{spacing[1]}' },
      transform: [{ translateX: '{spacing[3]}' }, { rotate: '40deg' }],
    },
    link: { text: { fontSize: '{fontSize[3]}' } },
  };
  const map = { 'styles.card': sheet, 'styles.card-vrumo': sheet };
  expect(computeClasses(map, theme)).toBe(map);
  const resolved = {
    box: {
      flex: 1,
      color: null,
      shadowOffset: { width: 0, height: 4 },
      transform: [{ translateX: 16 }, { rotate: '40deg' }],
    },
    link: { text: { fontSize: 14 } },
  };
  expect(sheet).toEqual(resolved);
  expect(map['styles.card-vrumo']).toBe(sheet);

  computeClasses(map, theme);
  expect(sheet).toEqual(resolved);
});
