import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import theme from '@/theme';

import type { SheetMap } from '../documents';

import { StyleguideProvider, useStyleguide } from './StyleguideProvider';
import { useStyles } from './useStyles';

jest.mock('@/device/platform', () => ({ systemName: 'android' }));

const registry = { CustomComponents: {}, sharedComponents: { ui: {}, icons: {}, utils: {} } };

function under(styles: SheetMap) {
  const config = { theme, styles, ...registry };
  return function Guide({ children }: { children: ReactNode }) {
    return <StyleguideProvider config={config}>{children}</StyleguideProvider>;
  };
}

test("lays this system's variants over their styles, once, and leaves the other system's alone", () => {
  const wrapper = under({
    'styles.line': {
      bar: { width: '{spacing[1]}', height: 2 },
      'bar.android': { height: 6 },
      'bar.ios': { height: 9 },
      'gap.android': { width: 1 },
      'end.ios': { width: 1 },
    },
  });
  const { result, rerender } = renderHook(() => useStyles('line'), { wrapper });
  const sheet = result.current;
  expect(sheet).toMatchObject({ bar: { width: 4, height: 6 }, gap: { width: 1 } });
  expect(sheet).not.toHaveProperty('end');

  const { bar } = sheet;
  rerender({});
  expect(result.current).toBe(sheet);
  expect(result.current.bar).toBe(bar);
});

test.each([undefined, '', 'bare', 'nowhere'])('the name %j gives an empty sheet', (name) => {
  const wrapper = under({ bare: { bar: {} }, 'styles.': { bar: {} } });
  expect(renderHook(() => useStyles(name), { wrapper }).result.current).toEqual({});
});

test('a theme variant changes the theme and no sheet; a bad one is refused and changes nothing', () => {
  const wrapper = under({ 'styles.a': { box: { color: '{palette.primary.button}' } } });
  const { result } = renderHook(() => ({ guide: useStyleguide(), sheet: useStyles('a') }), {
    wrapper,
  });
  expect(result.current.guide.currentTheme).toBe('main');

  act(() => result.current.guide.setTheme('night'));
  const { guide, sheet } = result.current;
  expect(guide.currentTheme).toBe('night');
  expect(guide.theme.palette).toEqual({ ...theme.palette, type: 'night' });
  expect(sheet).toEqual({ box: { color: '#E30613' } });

  expect(() => guide.setTheme('')).toThrow();
  expect(result.current.guide).toBe(guide);
});
