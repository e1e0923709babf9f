/*
 * Checks how an order's step is told from the courier's status or, without one, from the
 * platform's state, and which parts of the screen that step opens. Both functions are pure, so
 * each row is a whole case.
 */
import type { CourierStatus } from './courier';
import { shownParts, trackedStep } from './trackedStep';

test.each([
  ['ENTREGA', false, 'DESPACHO'],
  ['Entrega', false, 'DESPACHO'],
  ['ENTREGA', true, 'ENTREGA'],
  ['LLEGADA A PUNTO', false, 'LLEGADA A PUNTO'],
])('the step %s, done: %s, counts as %s', (name, checked, step) => {
  // With a courier's status the platform's "handling" must not show through.
  expect(trackedStep({ name, checked } as CourierStatus, 'handling')).toBe(step);
});

test.each([
  ['invoiced', 'Facturado'],
  ['unheard-of', ''],
  [undefined, ''],
])('without a courier, an order that the platform calls %s is at "%s"', (status, step) => {
  expect(trackedStep(undefined, status)).toBe(step);
});

const map = 'map';
const people = 'people';
const timeline = 'timeline';

test.each([
  ['ALISTAMIENTO', {}, [map, people, timeline]],
  ['Confirmado', {}, [map, timeline]],
  ['', {}, [map, people, timeline]],
  ['ENTREGA', {}, [timeline]],
  ['Entregado', {}, [timeline]],
  ['DESPACHO', { hasMap: false }, [people]],
  ['ALISTAMIENTO', { isCancelled: true }, []],
])('at the step "%s" with %j there is %j', (step, differs, parts) => {
  // Each row names only what differs from an open order with a map.
  const shown = shownParts({ step, isCancelled: false, hasMap: true, ...differs });
  expect(Object.entries(shown).flatMap(([part, isShown]) => (isShown ? part : []))).toEqual(parts);
});
