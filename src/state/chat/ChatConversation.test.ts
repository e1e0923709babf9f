/*
 * Runs a real ChatConversation against a fake socket, a mocked history and fake timers, and checks
 * the state that it reports. The tests play the service: they call the handlers that the
 * conversation gave to openSocket, set what the next readings of the history bring, and let time
 * pass. Each reported state lands in the shared `state`, whichever conversation reported it, so a
 * test can end one conversation, start another and go on reading. Setup gives each test an empty
 * history and a conversation of its own, and the teardown checks that no timer or open socket
 * outlives it.
 */
import { openSocket, type SocketEvents } from '@/device/socket';

import { postCalificationPersonalShopper, recordHistory } from './assistantServices';
import { ChatConversation, type ChatState } from './ChatConversation';

jest.mock('@/device/socket');
jest.mock('./assistantServices');

/**
 * The handlers that the conversation passed in, together with a record of what it did with the
 * socket.
 */
interface Opened extends SocketEvents {
  isClosed: boolean;
  sent: string[];
}

/**
 * In the order of opening, so the length also tells how many connections were attempted.
 */
const sockets: Opened[] = [];
const history = jest.mocked(recordHistory);
let state: ChatState;
let conversation: ChatConversation;
/**
 * Shared by all conversations of a test, so calls add up across screens. Tests with a second
 * screen therefore look at the last call.
 */
const heard = { onNewMessage: jest.fn(), onHistory: jest.fn() };
/**
 * Read through a function at each call, so a test can change it while a conversation runs.
 */
let isOpen: boolean;

const talkAs = (userId: string) =>
  new ChatConversation('wss://chat/prod/', userId, {
    ...heard,
    onChange: (news) => void (state = news),
    isLoggedIn: () => true,
    isOpen: () => isOpen,
  });

beforeEach(() => {
  isOpen = true;
  jest.useFakeTimers();
  jest.clearAllMocks();
  sockets.length = 0;
  // Closing only sets a flag and doesn't call `onClose`. A test that wants a lost connection calls
  // `onClose` itself, and `isClosed` then tells only what the conversation closed of its own
  // accord.
  jest.mocked(openSocket).mockImplementation((_, events) => {
    const socket: Opened = { ...events, isClosed: false, sent: [] };
    sockets.push(socket);
    return {
      send: (text) => void socket.sent.push(text),
      close: () => void (socket.isClosed = true),
    };
  });
  // An empty history that can be read. Tests that stand for a failed reading answer with a bare
  // `[]` instead.
  history.mockResolvedValue({ history: [] });
  conversation = talkAs('ana');
});

// The reset comes before the end because unanswered questions go along to the next conversation of
// the same user, and could turn up in the next test. The timers are counted while they are still
// the fake ones.
afterEach(() => {
  conversation.resetChat();
  conversation.end();
  expect(jest.getTimerCount()).toBe(0);
  expect(sockets.every(({ isClosed }) => isClosed)).toBe(true);
  jest.useRealTimers();
});

/**
 * Without an argument no time passes, but promises that have settled get to run their callbacks.
 */
const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const last = () => sockets.at(-1)!;
const texts = () => state.messages.map(({ text }) => text);
/**
 * Gives whether the message went out. With `isEchoed` false it is sent, but its words don't appear
 * in the list.
 */
const say = (value: string, isEchoed?: boolean) =>
  conversation.sendMessage(
    {
      value,
      country: 'COL',
      geoCoordinates: [-74, 4.6],
      postalCode: '110111',
      userId: 'ana',
      isLoggedIn: true,
    },
    isEchoed,
  );
/**
 * Roles alternate from the customer on: in `kept('café', 'Aquí')` the first line is the user's and
 * the second the assistant's. A history that starts with an answer can't be written this way.
 */
const kept = (...lines: string[]) => ({
  history: lines.map((message, index) => ({ message, role: index % 2 ? 'assistant' : 'user' })),
});

/**
 * The socket must exist as soon as `resume` returns, since `last()` is read right after it. The
 * pass at the end lets the history come in.
 */
async function begin() {
  conversation.resume();
  last().onOpen();
  await pass();
}

test('a question goes out as typed, shows notes while it is answered, and its answer ends them', async () => {
  await begin();
  expect(await say(' café ')).toBe(true);
  // Compared as a string, so the order of the keys and the blanks around the word count too.
  expect(last().sent).toEqual([
    '{"action":"sendMessage","data":{"message":" café ","country":"COL","geoCoordinates":[-74,4.6],"postalCode":"110111","userId":"ana","isLoggedIn":true}}',
  ]);
  last().onMessage('{"message":"Buscando…","msg_type":"status","is_response":false}');
  expect(state).toMatchObject({ botTyping: true, statusMessage: 'Buscando…' });
  // The list of products is cut from the text and becomes `productIds`. The note goes at once,
  // while the typing sign may stay up to a second longer, in case more follows.
  last().onMessage('{"message":"Mira productList:1,2","is_response":true}');
  expect(state).toMatchObject({ botTyping: true, statusMessage: '' });
  expect(state.messages).toMatchObject([
    { text: ' café ', sender: 'user' },
    { text: 'Mira', sender: 'bot', productIds: ['1', '2'] },
  ]);
  await pass(1_000);
  expect(state.botTyping).toBe(false);
});

test('a frame without a text leaves the customer waiting for the answer', async () => {
  await begin();
  await say('café');
  last().onMessage('{"requestId":"a1"}');
  expect(state).toMatchObject({ botTyping: true, trouble: undefined });
  // Text that isn't JSON is shown as it came, even with a `<` in front. Compare the `<html>`
  // further down, which costs the connection.
  last().onMessage('<3 Gracias por escribir');
  expect(texts()).toEqual(['café', '<3 Gracias por escribir']);
});

test('nothing but blanks is no message', async () => {
  await begin();
  expect(await say('  ')).toBe(false);
  expect(last().sent).toEqual([]);
  expect(state).toMatchObject({ messages: [], botTyping: false, trouble: undefined });
});

test('however often it is resumed, there is one connection and one reading of the history', async () => {
  conversation.resume();
  await begin();
  conversation.resume();
  expect(sockets).toHaveLength(1);
  expect(history).toHaveBeenCalledTimes(1);
});

test('a message waits for the connection that is being opened', async () => {
  conversation.resume();
  // Not awaited yet: the promise settles only after `onOpen`, which the test itself has to call.
  // Ten seconds are still within the limit of fifteen that the next test shows.
  const sending = say('café');
  await pass(10_000);
  last().onOpen();
  expect(await sending).toBe(true);
  expect(sockets).toHaveLength(1);
  expect(last().sent).toHaveLength(1);
});

test('one that has waited too long is given back, and never goes out', async () => {
  conversation.resume();
  const sending = say('café');
  await pass(15_000);
  expect(await sending).toBe(false);
  expect(state).toMatchObject({ messages: [], trouble: 'unsent' });
  // The same connection opens after 55 seconds in all. It can be used again, but the message that
  // was given back must not go out with it.
  await pass(40_000);
  last().onOpen();
  await pass();
  expect(sockets).toHaveLength(1);
  expect(last().sent).toEqual([]);
  expect(await say('café')).toBe(true);
});

test('five attempts are made, and another for each press', async () => {
  conversation.resume();
  // Each round closes one socket and finds the next after two seconds. The fifth close brings no
  // sixth, even after another minute, until a message asks for it.
  for (let attempt = 1; attempt <= 5; attempt++) {
    expect(sockets).toHaveLength(attempt);
    last().onClose();
    await pass(2_000);
  }
  await pass(60_000);
  expect(sockets).toHaveLength(5);
  const sending = say('café');
  expect(sockets).toHaveLength(6);
  last().onOpen();
  expect(await sending).toBe(true);
});

test('an answer that a lost connection took along is told, and found in the history', async () => {
  await begin();
  await say('café');
  last().onClose();
  expect(state).toMatchObject({ botTyping: false, trouble: 'unanswered' });
  history.mockResolvedValue(kept('café', 'Tenemos de origen'));
  await pass(2_000);
  last().onOpen();
  await pass();
  expect(texts()).toEqual(['café', 'Tenemos de origen']);
  expect(state.trouble).toBeUndefined();
});

test('words that the service never heard keep their place among those it has kept', async () => {
  await begin();
  await say('Hola', false);
  last().onMessage('¿Qué buscas?');
  for (const words of ['té', 'café']) {
    await say(words);
    last().onClose();
    // Only in the second round: the history stays empty after `té`, so that word is known to this
    // conversation alone and must keep its place before `café`.
    if (words === 'café') history.mockResolvedValue(kept('Hola', '¿Qué buscas?', 'café', 'Aquí'));
    await pass(2_000);
    last().onOpen();
    await pass();
  }
  expect(texts()).toEqual(['¿Qué buscas?', 'té', 'café', 'Aquí']);
});

test('of two questions the second may lose its answer, also one that she gave before', async () => {
  await begin();
  await say('café');
  await say('café');
  last().onMessage('¿Molido?');
  // One answer for two questions: the second is still open, so the typing sign outlasts the second
  // that would otherwise end it.
  await pass(1_000);
  expect(state.botTyping).toBe(true);
  last().onMessage('{"message":"Buscando…","msg_type":"status","is_response":false}');
  last().onClose();
  expect(state).toMatchObject({ botTyping: false, statusMessage: '', trouble: 'unanswered' });
  // Both answers have the same words, so finding `¿Molido?` in the list isn't enough: the history
  // has it twice and the list only once. The missing one is added at the end.
  history.mockResolvedValue(kept('café', '¿Molido?', 'café', '¿Molido?'));
  await pass(2_000);
  last().onOpen();
  await pass();
  expect(texts()).toEqual(['café', 'café', '¿Molido?', '¿Molido?']);
  expect(state.trouble).toBeUndefined();
});

test('a lost answer is still looked for when the customer has asked something else', async () => {
  await begin();
  await say('café');
  last().onClose();
  await pass(2_000);
  last().onOpen();
  await say('leche');
  last().onMessage('¿Entera?');
  // The answer belongs to the earlier question, so it must go in between, above `leche`, and not
  // at the end.
  history.mockResolvedValue(kept('café', 'Tenemos de origen', 'leche', '¿Entera?'));
  await pass(4_000);
  expect(texts()).toEqual(['café', 'Tenemos de origen', 'leche', '¿Entera?']);
});

test.each([
  ['has kept', kept('leche')],
  ['has not kept yet', kept()],
])('a question that the service %s goes along to the next screen', async (_, keptThen) => {
  await begin();
  await say('leche');
  conversation.end();
  conversation = talkAs('ana');
  // Only the first reading on the new screen gets this. In both cases the question must stand
  // there once: neither doubled by the history nor lost because the history lacks it.
  history.mockResolvedValueOnce(keptThen);
  await begin();
  expect(texts()).toEqual(['leche']);
  expect(heard.onHistory).toHaveBeenLastCalledWith(true);
  expect(state).toMatchObject({ botTyping: true, trouble: undefined });
  history.mockResolvedValue(kept('leche', '¿Entera?'));
  await pass(2_000);
  expect(texts()).toEqual(['leche', '¿Entera?']);
  expect(state).toMatchObject({ botTyping: false, trouble: undefined });
});

test('an answer to a screen that was left is overdue as soon as any other', async () => {
  await begin();
  await say('leche');
  // Twice 17 seconds make 34, and the last second makes 35. The wait counts from the question: if
  // each screen began it anew, nothing would be overdue yet.
  for (let screen = 0; screen < 2; screen++) {
    conversation.end();
    conversation = talkAs('ana');
    await begin();
    await pass(17_000);
    expect(state).toMatchObject({ botTyping: true, trouble: undefined });
  }
  await pass(1_000);
  expect(state).toMatchObject({ botTyping: false, trouble: 'unanswered' });
});

test.each([
  ['is still to be answered', async () => {}],
  ['lost its connection', async () => last().onClose()],
])('a question that %s goes along however many screens are left', async (_, fail) => {
  await begin();
  await say('té');
  last().onMessage('¿Verde?');
  await say('leche');
  await fail();
  // Lacks `leche` on both screens, so the question has to be handed on a second time by a
  // conversation that only received it.
  history.mockResolvedValue(kept('té', '¿Verde?'));
  for (let screen = 0; screen < 2; screen++) {
    conversation.end();
    conversation = talkAs('ana');
    await begin();
    expect(texts()).toEqual(['té', '¿Verde?', 'leche']);
  }
  history.mockResolvedValue(kept('té', '¿Verde?', 'leche', '¿Entera?'));
  await pass(2_000);
  expect(texts()).toEqual(['té', '¿Verde?', 'leche', '¿Entera?']);
  // On this third screen the answer comes from the history, and what was handed on must not add
  // the question again.
  conversation.end();
  conversation = talkAs('ana');
  await begin();
  expect(texts()).toEqual(['té', '¿Verde?', 'leche', '¿Entera?']);
});

test('an answer that a screen was left before is looked for until it is there, whatever else is said', async () => {
  await begin();
  await say('café');
  conversation.end();
  conversation = talkAs('ana');
  conversation.resume();
  last().onOpen();
  await say('leche');
  last().onMessage('¿Entera?');
  // A history that has the later question but not the earlier one doesn't end the search: a minute
  // later `café` and its answer still find their place on top.
  history.mockResolvedValue(kept('leche', '¿Entera?'));
  await pass(60_000);
  expect(state.trouble).toBeUndefined();
  history.mockResolvedValue(kept('café', 'Tenemos de origen', 'leche', '¿Entera?'));
  await pass(60_000);
  expect(texts()).toEqual(['café', 'Tenemos de origen', 'leche', '¿Entera?']);
});

test('an answer that was lost before a long silence is still looked for', async () => {
  await begin();
  await say('café');
  last().onClose();
  // Long enough for the notice of inactivity, which stands in the list as a message of its own.
  await pass(16 * 60_000);
  expect(state.messages).toMatchObject([{ text: 'café' }, { isInactivity: true }]);
  conversation.wake();
  last().onOpen();
  await pass();
  expect(state.trouble).toBe('unanswered');
  history.mockResolvedValue(kept('café', 'Tenemos de origen'));
  conversation.resume();
  await pass();
  expect(texts()).toContain('Tenemos de origen');
  expect(state.trouble).toBeUndefined();
});

test('nobody sees what another customer asked on the same phone', async () => {
  await begin();
  await say('leche');
  conversation.end();
  conversation = talkAs('luis');
  await begin();
  expect(state).toMatchObject({ messages: [], trouble: undefined });
});

test('who was asked for a moment hears when no answer follows', async () => {
  await begin();
  await say('café');
  // This ends the typing sign but doesn't count as the answer: the question stays open, and the
  // loss of the connection then reports it.
  last().onMessage('{"message":"Endpoint request timed out"}');
  await pass(1_000);
  expect(state).toMatchObject({ botTyping: false, trouble: undefined });
  last().onClose();
  expect(state.trouble).toBe('unanswered');
});

test.each([
  ['has died without a word', () => pass(35_000)],
  ['answers with the page of a gateway', async () => last().onMessage('<html>')],
])('a connection that %s is replaced', async (_, fail) => {
  await begin();
  await say('café');
  await fail();
  expect(state).toMatchObject({ botTyping: false, trouble: 'unanswered' });
  // The first was closed by the conversation itself, as the test never calls `onClose`, and the
  // second was opened without waiting.
  expect(sockets.map(({ isClosed }) => isClosed)).toEqual([true, false]);
});

test('a note after the answer stays no longer than the rest can take to come', async () => {
  await begin();
  await say('café');
  last().onMessage('Mira');
  last().onMessage('{"message":"Buscando más…","msg_type":"status","is_response":false}');
  // The note lasts 34 seconds and is gone at 35. No trouble is told, since an answer had come
  // already.
  await pass(34_000);
  expect(state.statusMessage).toBe('Buscando más…');
  await pass(1_000);
  expect(state).toMatchObject({ statusMessage: '', trouble: undefined });
});

test('the history stands above what was said meanwhile, without its lines', async () => {
  let answer = (_: object) => {};
  history.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  conversation.resume();
  last().onOpen();
  await say('leche');
  last().onMessage('¿Entera?');
  await say('sí');
  // The first `sí` is an older one and must not be taken for the one just said. The last answer is
  // left out until the socket brings it, so that it shows once: five lines, then six.
  answer(kept('sí', 'Listo', 'leche', '¿Entera?', 'sí', 'Aquí está'));
  await pass();
  expect(texts()).toEqual(['sí', 'Listo', 'leche', '¿Entera?', 'sí']);
  last().onMessage('Aquí está');
  expect(texts()).toHaveLength(6);
  expect(heard.onHistory).toHaveBeenCalledWith(true);
});

test('a history that could not be read twice keeps nobody waiting, and is read until it comes', async () => {
  history.mockResolvedValue([]);
  await begin();
  expect(state.isHistoryLoaded).toBe(false);
  // The second failure, two seconds after the first, ends the waiting. Reading goes on behind it,
  // and what comes minutes later is still put above the talk.
  await pass(2_000);
  expect(state).toMatchObject({ isHistoryLoaded: true, trouble: undefined });
  expect(heard.onHistory).toHaveBeenCalledWith(false);
  await say('Hola', false);
  last().onMessage('¿Qué buscas?');
  await pass(10 * 60_000);
  history.mockResolvedValue(kept('leche', '¿Entera?'));
  await pass(32_000);
  expect(texts()).toEqual(['leche', '¿Entera?', '¿Qué buscas?']);
  expect(heard.onHistory).toHaveBeenLastCalledWith(true);
});

test('a history that can’t be read is asked for again only where somebody talks with her', async () => {
  isOpen = false;
  // A silence counts as two failures, but nobody has waited.
  history.mockReturnValueOnce(new Promise((resolve) => setTimeout(resolve, 15_000, [])));
  await begin();
  await pass(10 * 60_000);
  expect(history).toHaveBeenCalledTimes(1);
  // Else she would greet who opens it in the middle of a conversation.
  expect(heard.onHistory).not.toHaveBeenCalled();
  // Until now the single failed reading had no successor, as the chat was closed. Opening it and
  // resuming reads again.
  isOpen = true;
  history.mockResolvedValue(kept('leche', '¿Entera?'));
  conversation.resume();
  await pass();
  expect(texts()).toEqual(['leche', '¿Entera?']);
});

test('a silent history keeps nobody waiting a second time', async () => {
  let fail = (_: []) => {};
  history.mockReturnValueOnce(new Promise((resolve) => (fail = resolve)));
  await begin();
  // A reading that fails after fifteen seconds of silence ends the waiting at once, without the
  // two seconds for another try.
  await pass(15_000);
  fail([]);
  await pass();
  expect(state.isHistoryLoaded).toBe(true);
});

test('a history that can’t be read hides no lost answer, here or on the next screen', async () => {
  history.mockResolvedValue([]);
  await begin();
  await say('café');
  last().onClose();
  await pass(10_000);
  expect(state.trouble).toBe('unanswered');
  conversation.end();
  conversation = talkAs('ana');
  await begin();
  await pass(2_000);
  expect(texts()).toEqual(['café']);
  expect(state.trouble).toBe('unanswered');
  // True although no reading succeeded: the question that was brought along is enough of a
  // conversation.
  expect(heard.onHistory).toHaveBeenLastCalledWith(true);
  // Now it can be read but is empty, which must not clear the trouble: the answer is still
  // missing.
  history.mockResolvedValue(kept());
  await pass(32_000);
  expect(state).toMatchObject({ isHistoryLoaded: true, trouble: 'unanswered' });
});

test('an answer to a conversation that is over belongs to nobody', async () => {
  await begin();
  await say('café');
  let answer = (_: object) => {};
  // Held back until both resets are done, so its lines arrive for a conversation that no longer
  // exists and must not show.
  history.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  conversation.resetChat();
  conversation.resetChat();
  answer(kept('café', 'Tenemos de origen'));
  last().onOpen();
  await pass();
  expect(sockets.filter(({ isClosed }) => !isClosed)).toEqual([last()]);
  expect(state).toMatchObject({ messages: [], botTyping: false, isHistoryLoaded: true });
});

test('a customer who is silent is asked once', async () => {
  await begin();
  await say('café');
  last().onMessage('Tenemos de origen');
  // An hour is several times the silence that brings the notice, so a repeated one would be
  // counted here.
  await pass(60 * 60_000);
  expect(state.messages.filter(({ isInactivity }) => isInactivity)).toHaveLength(1);
  expect(heard.onNewMessage).toHaveBeenCalledTimes(2);
  expect(postCalificationPersonalShopper).toHaveBeenCalledTimes(1);
});
