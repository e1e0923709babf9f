/*
 * Checks how the raw outcome of a request becomes one of three replies: answer, nothing or
 * refusal. Tables feed readReply with bodies and errors, made-up responses go through
 * readAsWritten and readJson, and mocked requests go through ask to count how often it sends them.
 */
import { ask } from './ask';
import { readAsWritten, readJson } from './readJson';
import { readReply, RefusedError, tooLate } from './Reply';

/**
 * The text is parsed only when json is called, so a body such as <html> rejects there and doesn't
 * break the building of the response.
 */
const answer = (status: number, text: string) => ({
  ok: status < 300,
  status,
  statusText: 'Status text',
  header: () => null,
  setCookie: [],
  text: async () => text,
  json: async () => JSON.parse(text),
});

// Errors beside data make a refusal only where no part came: a: 1 next to b: null is an answer,
// profile: null alone is not. Of the statuses, 403 is a refusal and 502 counts as nothing.
test.each<[string, unknown, string]>([
  ['a record', { items: [] }, 'answer'],
  ['an empty list', [], 'answer'],
  ['data beside the errors of the rest', { data: { a: 1, b: null }, errors: [{}] }, 'answer'],
  ['nothing', undefined, 'nothing'],
  ['null', null, 'nothing'],
  ['a lost request', { errors: new TypeError('Network request failed') }, 'nothing'],
  ['a lost request, worded otherwise', { error: new Error('aborted') }, 'nothing'],
  ['a service in trouble', { refused: true, unavailable: true, error: 'Later' }, 'nothing'],
  ['its status', new RefusedError('Bad gateway', 502), 'nothing'],
  ['a refused document', { data: null, errors: [{ message: 'Not you' }] }, 'refusal: Not you'],
  ['a refused part', { data: { profile: null }, errors: [{ message: 'No' }] }, 'refusal: No'],
  ['a refusal', { refused: true, message: 'Wrong code' }, 'refusal: Wrong code'],
  ['a service that calls it success', { success: false, error: 'Taken' }, 'refusal: Taken'],
  ['a status', { error: new RefusedError('Forbidden', 403) }, 'refusal: Forbidden'],
])('%s', (_, raw, expected) => {
  const reply = readReply(raw);
  expect(reply.came === 'refusal' ? `refusal: ${reply.reason}` : reply.came).toBe(expected);
});

test.each([
  ['its status', new RefusedError('ana@example.co can’t be served', 503), 'Estado 503'],
  ['its kind', new SyntaxError('"<html>ana@example.co" is not valid JSON'), 'SyntaxError'],
])('of a failure reports get %s, and nothing of what a service has written', (_, error, reason) => {
  // Both messages quote text of the service, so the whole reply is compared: the reason may hold
  // just the status or the name of the error's class.
  expect(readReply({ error })).toEqual({ came: 'nothing', reason });
});

test('where a service says null of what it lacks, that is its answer', async () => {
  const unknown = async () => null;
  expect(await ask(unknown)).toEqual({ came: 'nothing' });
  expect(await ask(unknown, { orNull: true })).toEqual({ came: 'answer', answer: null });
});

test.each([
  [403, 'refusal'],
  [502, 'nothing'],
])('an answer of %d, given as it was written, is a %s', async (status, came) => {
  // Both rows have the same body, and it must come back equal to what was written. The replies
  // still differ, so the status has to travel with it unnoticed by the comparison.
  const written = await readAsWritten(answer(status, '{"code":"GenericError"}'));
  expect(written).toEqual({ code: 'GenericError' });
  expect(readReply(written).came).toBe(came);
});

// The second body can't be parsed, so the message falls back to the status text of the response.
test.each([
  ['the words of a refusal', 400, '{"error":{"message":"No such cart"}}', 'No such cart'],
  ['else its status', 404, '<html>', 'Status text'],
])('an answer that is none throws %s', async (_, status, text, message) => {
  await expect(readJson(answer(status, text))).rejects.toMatchObject({ status, message });
});

describe('a request', () => {
  test.each([
    ['once', {}, 1],
    ['twice where that does no harm', { twice: true }, 2],
  ])('without an answer is sent %s', async (_, options, times) => {
    // Rejects at each call, so the number of calls is the number of tries.
    const request = jest.fn().mockRejectedValue(new TypeError('Network request failed'));
    expect(await ask(request, options)).toEqual({ came: 'nothing', reason: 'Sin conexión' });
    expect(request).toHaveBeenCalledTimes(times);
  });

  test('is not repeated after a no', async () => {
    const request = jest.fn().mockRejectedValue(new RefusedError('No', 403));
    expect(await ask(request, { twice: true })).toEqual({
      came: 'refusal',
      reason: 'No',
      status: 403,
    });
    // A refusal is a reply in itself, so even twice leads to one request.
    expect(request).toHaveBeenCalledTimes(1);
  });

  describe('that nobody answers', () => {
    beforeEach(() => jest.useFakeTimers());
    afterEach(() => jest.useRealTimers());
    // Settles only when its signal aborts, and then with an AbortError as fetch does. Without a
    // limit the test would wait forever.
    const silence = jest.fn(
      (signal: AbortSignal) =>
        new Promise((_, reject) =>
          signal.addEventListener('abort', () => reject(new DOMException('', 'AbortError'))),
        ),
    );

    test('is given up after a while, and not repeated', async () => {
      const reply = ask(silence, { twice: true });
      // The clock moves in the same turn as the call, so ask must have set its timer before it
      // first waits for anything.
      jest.advanceTimersByTime(15_000);
      expect(await reply).toEqual(tooLate);
      expect(silence).toHaveBeenCalledTimes(1);
    });

    test('ends with the limit for all, after which none is sent', async () => {
      // The mock is shared with the test before, whose call would otherwise be counted here.
      silence.mockClear();
      const limit = new AbortController();
      const reply = ask(silence, { twice: true, limit: limit.signal });
      // No time passes here: the outer signal alone must end the running request and also keep the
      // second try from being sent.
      limit.abort();
      expect(await reply).toEqual(tooLate);
      expect(silence).toHaveBeenCalledTimes(1);
    });
  });
});
