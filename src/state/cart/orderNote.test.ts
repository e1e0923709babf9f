/*
 * Follows a note from typing to the platform's hook on fake time. The tests share the cart store
 * and the list of prepared answers, which are reset before each one, and read from `sent` which
 * cart got which text.
 */
import type { CompiledHooks } from '@/framework/documents';

import { resumeNote, settleNote, writeNote } from './orderNote';
import { useCartStore } from './useCartStore';

const sent = jest.fn();
/** The platform's answers to the next notes. It accepts those after them. */
let answers: Promise<unknown>[] = [];
const hooks: CompiledHooks = {
  async useObservationOrder({ env, value }: any) {
    sent(env.orderFormId, value);
    // A prepared `undefined` is still a promise, so it reaches the caller as an empty answer; only
    // an exhausted list gives the accepting one.
    return { useObservationOrder: await (answers.shift() ?? { orderFormId: env.orderFormId }) };
  },
};
const write = (note: string) => writeNote(note, hooks);
const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  jest.useFakeTimers();
  sent.mockClear();
  answers = [];
  useCartStore.setState({ orderFormId: 'c1', note: undefined, isNoteWaiting: false });
});

test('a note goes out once the customer has stopped typing, as a whole', async () => {
  for (const note of ['T', 'To', 'Tocar']) {
    write(note);
    // One millisecond short of the pause. Each `write` starts the wait anew, so nothing goes out
    // although almost six seconds pass in all.
    await wait(1999);
  }
  expect(sent).not.toHaveBeenCalled();
  await wait(1);
  expect(sent.mock.calls).toEqual([['c1', 'Tocar']]);
  write('');
  await wait(2000);
  expect(sent).toHaveBeenLastCalledWith('c1', '');
  expect(useCartStore.getState()).toMatchObject({ note: '', isNoteWaiting: false });
});

test('who pays right after typing has it sent first, and hears when that fails', async () => {
  write('Tocar');
  expect(await settleNote()).toBe(true);
  expect(sent).toHaveBeenCalledTimes(1);

  answers = [Promise.resolve(undefined)];
  write('No tocar');
  expect(await settleNote()).toBe(false);
  expect(useCartStore.getState()).toMatchObject({ note: 'No tocar', isNoteWaiting: true });
  // The failed attempt has set a timer for 30 seconds, which sends the same text again and gets an
  // accepting answer.
  await wait(30_000);
  expect(sent.mock.calls.slice(1)).toEqual([
    ['c1', 'No tocar'],
    ['c1', 'No tocar'],
  ]);
  expect(await settleNote()).toBe(true);
});

test('who pays while the platform is silent about a note has it sent again', async () => {
  // This answer never comes. The payment's attempt waits its turn behind the first one and runs
  // once that has been given up, within the 15 seconds.
  answers = [new Promise(() => {})];
  write('Tocar');
  await wait(2000);
  const settled = settleNote();
  await wait(15_000);
  expect(await settled).toBe(true);
  expect(sent).toHaveBeenCalledTimes(2);
});

test('what was typed right before the app closed goes out when the cart is opened again', async () => {
  resumeNote(hooks);
  await wait(0);
  expect(sent).not.toHaveBeenCalled();
  write('Tocar');
  // Stands for closing the app: the pause is lost, while the store still has the note marked as
  // waiting.
  jest.clearAllTimers();
  resumeNote(hooks);
  await wait(0);
  expect(sent.mock.calls).toEqual([['c1', 'Tocar']]);
});

test('a note is for the cart that it was written about', async () => {
  write('Tocar');
  useCartStore.getState().saveOrderFormId('c2');
  // The pause runs out after the change of cart, and the text must not reach "c2".
  await wait(2000);
  expect(sent).not.toHaveBeenCalled();
});
