import { once } from 'node:events';

import { WebSocket } from 'ws';

import { openTestStore } from '../testing/openTestStore';

const { send, socketHost } = openTestStore();

async function call() {
  const line = new WebSocket(`${socketHost()}/prod/`);
  const heard: string[] = [];
  line.on('message', (data) => heard.push(String(data)));
  await once(line, 'open');
  return {
    line,
    heard,
    say: (message: string, more = {}) =>
      line.send(
        JSON.stringify({ action: 'sendMessage', data: { message, userId: 'ana', ...more } }),
      ),
    /** The assistant's next answer, without the notes before it. */
    answer: async (): Promise<string> => {
      for (;;) {
        const [data] = await once(line, 'message');
        const { message, msg_type } = JSON.parse(String(data));
        if (msg_type !== 'status') return message;
      }
    },
  };
}

const historyOf = async (userId: string) =>
  (await send('POST', '/v1/api/personalshopper/record', { userId })).body.history;

const report = (eventType: string, eventValue: string) =>
  send('POST', '/v1/api/personalshopper/calification', {
    userId: 'ana',
    isLoggedIn: false,
    eventType,
    eventValue,
  });

test('she remembers a conversation until it was commented on', async () => {
  const { line, heard, say, answer } = await call();
  say('Busco arroz');
  const message = await answer();
  expect(message).toMatch(/productList:1$/);
  expect(JSON.parse(heard[0]!)).toMatchObject({ msg_type: 'status', is_response: false });
  line.close();

  const said = [
    { role: 'user', message: 'Busco arroz' },
    { role: 'assistant', message },
  ];
  expect(await historyOf('ana')).toEqual(said);
  expect(await historyOf('luis')).toEqual([]);
  await report('rating', '5');
  expect(await historyOf('ana')).toEqual(said);
  await report('rating_comment', 'Muy amable');
  expect(await historyOf('ana')).toEqual([]);
  expect((await report('rating', '')).status).toBe(400);
});

test('where the stores send appliances alone she offers nothing else', async () => {
  const { line, say, answer } = await call();
  say('Busco arroz', { postalCode: '910001' });
  expect(await answer()).not.toContain('productList');
  say('Busco un televisor', { postalCode: '910001' });
  expect(await answer()).toContain('productList:3');
  line.close();
});

test('she can be made to fail in each way', async () => {
  const fail = (match: string, kind: string) =>
    send('POST', '/_store/faults', { match, kind, times: 1 });

  await fail('openAssistant', 'drop');
  await expect(call()).rejects.toThrow();

  const { line, heard, say, answer } = await call();
  await fail('sendMessage', 'timeout');
  say('Busco arroz');
  expect(await answer()).toBe('Endpoint request timed out');
  expect(await answer()).toContain('productList:1');

  await fail('sendMessage', 'error');
  say('Busco café');
  await once(line, 'message');
  expect(heard.at(-1)).toMatch(/^<html>/);

  // The lost answer stands in the history, for when the customer comes back.
  await fail('sendMessage', 'lose-answer');
  say('Busco café');
  await once(line, 'close');
  expect(heard.at(-1)).toContain('status');
  expect((await historyOf('ana')).at(-1).message).toContain('productList:2');
});

test('nothing outlives a reset', async () => {
  const { line } = await call();
  const closed = once(line, 'close');
  await send('POST', '/_store/reset');
  await closed;
});

const postalCode = { toString: 'no function' };
test.each([
  'rubbish',
  'null',
  '[]',
  '{"action":"sendMessage"}',
  JSON.stringify({ action: 'sendMessage', data: { message: 7, userId: 'ana' } }),
  JSON.stringify({ action: 'sendMessage', data: { message: 'Hola', userId: 'ana', postalCode } }),
])('%s ends its own call alone', async (frame) => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  const { line } = await call();
  const other = await call();
  line.send(frame);
  const [code] = await once(line, 'close');
  expect(code).toBe(1008);

  other.say('Hola');
  expect(await other.answer()).toMatch(/^¡Hola!/);
  other.line.close();
});
