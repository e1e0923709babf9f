/*
 * Checks that a bare id gets the prefix and a prefixed one stays unchanged.
 */
import { normalizeIdCart } from './normalizeIdCart';

test('puts the prefix before an id that lacks it', () => {
  expect(normalizeIdCart('3f2a')).toBe('__ofid=3f2a');
  expect(normalizeIdCart('__ofid=3f2a')).toBe('__ofid=3f2a');
});
