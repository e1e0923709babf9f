import { checkOpen } from './checkOpen';

test.each<[string, object | null | undefined, string | undefined, boolean]>([
  ['it is on', { active: true }, 'active', true],
  ['it is off, whatever its dates', { afterDate: '2020-01-01' }, 'active', false],
  ['its day has come', { afterDate: '2025-03-03T17:00:00Z' }, 'afterDate', true],
  ['its day is to come', { active: true, afterDate: '2025-03-03T17:01:00Z' }, 'afterDate', false],
  ['it has time left', { beforeDate: '2025-03-03T17:00:00Z' }, 'beforeDate', true],
  ['its time is over', { active: true, beforeDate: '2025-03-03T16:59:00Z' }, 'beforeDate', false],
  ['it is noon in Colombia', { afterDate: '2025-03-03T12:00' }, 'afterDate', true],
  ['it isn’t one o’clock there', { afterDate: '2025-03-03 13:00:00' }, 'afterDate', false],
  ['no day is given', { active: true, afterDate: '', beforeDate: '' }, 'afterDate', false],
  ['no end is given', { active: true, afterDate: '', beforeDate: '' }, 'beforeDate', false],
  ['its day can’t be read', { active: true, afterDate: 'mañana' }, 'afterDate', false],
  ['nobody says what counts', { active: true }, undefined, false],
  ['there is no rule', undefined, 'active', false],
  ['its rule is null', null, 'active', false],
  ['its day is null', { afterDate: null }, 'afterDate', false],
])('when %s', (_, openWith, typeOpen, opens) => {
  jest.useFakeTimers({ now: new Date('2025-03-03T17:00:00Z') });
  expect(checkOpen(openWith, typeOpen)).toBe(opens);
});

test('a day begins when it does in Colombia', () => {
  const opensAt = (now: string) => {
    jest.useFakeTimers({ now: new Date(now) });
    return checkOpen({ afterDate: '2025-03-01' }, 'afterDate');
  };
  expect(['2025-02-28T23:59-05:00', '2025-03-01T00:00-05:00'].map(opensAt)).toEqual([false, true]);
});
