import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';

import { formatHours, isExpressOpen, nextOpening } from './openingHours';

/** 6 July 2026 is a Monday. */
const monday = (time: string) => new Date(`2026-07-06T${time}:00`);
const deliver = (dateShow: object | undefined) =>
  useCmsConfigStore.getState().setContext({ pdpBenefits: [{}, { dateShow }] as any });

test.each([
  ['07:00', '21:00', ['07:00', '20:59'], ['06:59', '21:00']],
  ['08:10', '08:40', ['08:10', '08:39'], ['08:05', '08:40']],
  ['22:00', '06:00', ['23:15', '00:00', '05:59'], ['06:00', '21:59']],
  ['00:00', '00:00', ['00:00', '12:30', '23:59'], []],
  ['12:00', '12:00', ['11:59', '12:00'], []],
  [undefined, undefined, ['00:00'], []],
  ['soon', '21:00', [], ['12:00']],
])('from %s to %s it is open at %j, and closed at %j', (start, end, open, closed) => {
  deliver({
    monday: [
      { start, end },
      { start: '00:00', end: '00:00' },
    ],
  });
  expect(open.filter((time) => !isExpressOpen(monday(time)))).toEqual([]);
  expect(closed.filter((time) => isExpressOpen(monday(time)))).toEqual([]);
});

test('hours past midnight count for the morning of their own day', () => {
  deliver({ monday: [{ start: '22:00', end: '02:00' }] });
  expect(isExpressOpen(monday('01:30'))).toBe(true);
  expect(isExpressOpen(new Date('2026-07-07T01:30:00'))).toBe(false);
});

test.each([[undefined], [{}], [{ monday: [] }], [{ tuesday: [{ start: '00:00', end: '00:00' }] }]])(
  'without hours for today it is closed: %j',
  (dateShow) => {
    deliver(dateShow);
    expect(isExpressOpen(monday('12:00'))).toBe(false);
  },
);

test('so it is without a word on its deliveries', () => {
  useCmsConfigStore.getState().setContext({});
  expect(isExpressOpen()).toBe(false);
});

test('the hours count wherever the content team has put their benefit', () => {
  const dateShow = { monday: [{ start: '07:00', end: '21:00' }] };
  const pdpBenefits = [{}, { dateShow: { monday: [] } }, { dateShow }] as any;
  useCmsConfigStore.getState().setContext({ pdpBenefits });
  expect(isExpressOpen(monday('12:00'))).toBe(true);
});

test.each([
  ['07:00', '06:30', 'hoy a las 7:00 a. m.'],
  ['07:00', '21:30', 'mañana a la 1:05 p. m.'],
  ['22:00', '06:30', 'hoy a las 10:00 p. m.'],
])('one that opens at %s is closed at %s, and opens %s', (start, now, words) => {
  deliver({ monday: [{ start, end: '06:00' }], tuesday: [{ start: '13:05', end: '21:00' }] });
  expect(nextOpening(monday(now))).toBe(words);
  deliver({});
  expect(nextOpening(monday(now))).toBeUndefined();
});

test.each([
  ['07:00', '21:00', '7am - 9pm'],
  ['08:45', '17:59', '8am - 5pm'],
  ['12:30', '00:15', '12pm - 12am'],
  ['00:00', '00:00', '24 horas'],
  [' ', undefined, '24 horas'],
  ['soon', '21:00', '24 horas'],
])('from %s to %s is written as %s', (start, end, words) => {
  expect(formatHours({ start, end })).toBe(words);
});
