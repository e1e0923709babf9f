import type { PlainStorage } from './types';
import { withoutRepeats } from './withoutRepeats';

/** A phone's storage. It does one thing after another, once the test lets it. */
function openPhone() {
  const texts = new Map<string, string>();
  const waiting: (() => void)[] = [];
  const phone = { writes: [] as string[], isFull: false };
  const inTurn = <Result>(work: () => Result) => {
    const fails = phone.isFull;
    return new Promise<Result>((resolve, reject) =>
      waiting.push(() => (fails ? reject(new Error('The phone is full')) : resolve(work()))),
    );
  };
  const write = (changes: Record<string, string>) => {
    phone.writes.push(Object.entries(changes).join(' '));
    return inTurn(() => Object.entries(changes).forEach(([key, text]) => texts.set(key, text)));
  };
  const storage: PlainStorage = {
    getItem: (key) => inTurn(() => texts.get(key) ?? null),
    setItem: (key, text) => write({ [key]: text }),
    removeItem: (key) => inTurn(() => void texts.delete(key)),
    setItems: write,
  };
  return Object.assign(phone, {
    texts,
    storage: withoutRepeats(storage),
    async work() {
      waiting.shift()?.();
      await new Promise(process.nextTick);
      return waiting.length > 0;
    },
  });
}

test('what a key holds is not written again, whether it was written, read or left by others', async () => {
  const phone = openPhone();
  const { storage } = phone;
  const done = async (operation: Promise<unknown>) => {
    await phone.work();
    return operation;
  };
  phone.texts.set('old', '1');
  await done(storage.getItem('old'));
  await done(storage.setItem('old', '1'));
  await done(storage.setItem('new', '1'));
  await done(storage.setItem('new', '1'));
  await done(storage.setItems({ old: '1', new: '2' }));
  await done(storage.setItems({ old: '1', new: '2' }));
  expect(phone.writes).toEqual(['new,1', 'new,2']);
  expect(await done(storage.getItem('new'))).toBe('2');
});

const steps = ['write a', 'write b', 'fail to write a', 'remove', 'read', 'wait'] as const;
type Step = (typeof steps)[number];
const orders = (length: number): Step[][] =>
  length === 0
    ? [[]]
    : orders(length - 1).flatMap((order) => steps.map((step) => [...order, step]));

test('in whatever order things happen to a key, the last text that could be written is there', async () => {
  for (const order of orders(5)) {
    const phone = openPhone();
    const { storage, texts } = phone;
    texts.set('key', 'a');
    let expected: string | undefined = 'a';
    for (const step of order) {
      phone.isFull = step.startsWith('fail');
      if (step === 'wait') await phone.work();
      else if (step === 'read') storage.getItem('key');
      else if (step === 'remove') storage.removeItem('key');
      else storage.setItem('key', step.slice(-1)).catch(() => {});
      if (step === 'remove') expected = undefined;
      if (step.startsWith('write')) expected = step.slice(-1);
    }
    while (await phone.work());
    expect([order, texts.get('key')]).toEqual([order, expected]);
  }
});
