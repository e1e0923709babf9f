import { Platform } from 'react-native';

import { cookieText } from './cookieText';

test.each([
  ['web', 'cart=1; path=/'],
  ['android', 'cart=1; domain=localhost; path=/'],
] as const)('a script on %s sets %s', (system, text) => {
  jest.replaceProperty(Platform, 'OS', system);
  expect(cookieText({ name: 'cart', value: '1', domain: 'localhost', path: '/' })).toBe(text);
});
