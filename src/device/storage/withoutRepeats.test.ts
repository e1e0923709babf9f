import { takeTurns } from '../takeTurns';
import type { PlainStorage } from './types';
import { withoutRepeats } from './withoutRepeats';

const tick = () => new Promise(process.nextTick);

/** A phone's storage. It takes its time, and the first write of "c" only takes away what was there. */
function openPhone() {
  const texts = new Map([['key', 'a']]);
  const writes: object[] = [];
  const inTurn = takeTurns();
  let isFull = true;
  const phone: PlainStorage = {
    getItem: (key) => inTurn(() => tick().then(() => texts.get(key) ?? null)),
    setItem: (key, text) => phone.setItems({ [key]: text }),
    removeItem: (key) => inTurn(() => tick().then(() => void texts.delete(key))),
    setItems: (changes) =>
      inTurn(async () => {
        await tick();
        writes.push(changes);
        if (changes.key === 'c' && isFull) {
          isFull = false;
          texts.delete('key');
          throw new Error('The phone is full');
        }
        for (const [key, text] of Object.entries(changes)) texts.set(key, text);
      }),
  };
  return { texts, writes, storage: withoutRepeats(phone) };
}

test('what a key holds is not written again, be it known from a write or from a read', async () => {
  const { storage, writes } = openPhone();
  storage.getItem('key');
  await storage.setItem('key', 'a');
  expect(writes).toEqual([]);

  await storage.setItems({ key: 'a', other: '1' });
  await storage.setItems({ key: 'b', other: '1' });
  await storage.setItem('key', 'b');
  expect(writes).toEqual([{ other: '1' }, { key: 'b' }]);
  expect(await storage.getItem('key')).toBe('b');
});

const steps = ['a', 'b', 'c', 'remove', 'read', 'wait'];
const orders = (length: number): string[][] =>
  length === 0
    ? [[]]
    : orders(length - 1).flatMap((order) => steps.map((step) => [...order, step]));

test('in whatever order things happen to a key, the last text that could be written is there', async () => {
  for (const order of orders(5)) {
    const { storage, texts } = openPhone();
    let expected: string | undefined = 'a';
    for (const [index, step] of order.entries()) {
      if (step === 'wait') await tick();
      else if (step === 'read') storage.getItem('key');
      else if (step === 'remove') storage.removeItem('key');
      else storage.setItem('key', step).catch(() => {});
      const isLost = step === 'remove' || (step === 'c' && order.indexOf('c') === index);
      if (isLost) expected = undefined;
      else if (step.length === 1) expected = step;
    }
    await storage.getItem('key');
    expect([order, texts.get('key')]).toEqual([order, expected]);
  }
});
