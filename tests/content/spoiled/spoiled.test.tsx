/*
 * Spoils fields in the answers and content that the app's screens use, and checks that a screen
 * still shows what it can. The screens are first recorded against the store server in real time.
 * Then they are replayed under a fake clock, once sound and once with short lists for comparison,
 * and after that with many spoiled fields at a time. A drawing with a fault is split until single
 * spoils are left to blame. The faults of all screens are gathered before the one expectation.
 */
import type { StoreApi } from 'zustand';

import { knownLists } from '@/state/lists/customLists';

import { type Answer, openPhone, type Sight } from './openPhone';
import { cutLists } from './places';
import { type Row, rowsOf } from './rows';
import { describe, mayFail, type PlacedSpoil, share, spoil, spoilsOf } from './spoils';

jest.mock('@/device/socket', () => ({ openSocket: () => ({ send() {}, close() {} }) }));
// No answer is remembered, so that each drawing asks again.
jest.mock('@/framework/requests/askOnce', () => ({ askOnce: (request: unknown) => request }));
// Keeps every store that is made through the mock, so that the phone can remember and restore them
// without knowing their modules.
jest.mock('zustand', () => {
  const library = jest.requireActual('zustand');
  const stores: unknown[] = [];
  // `push` returns the new length, so the index less one is the store just added: the first push
  // gives 1 and reads `stores[0]`.
  const keep = (store: unknown) => stores[stores.push(store) - 1];
  // Zustand is also called in two steps, as `create<T>()(make)`. Without an argument the store
  // doesn't exist yet, so the second call is the one kept.
  const keeping = (make: (create: unknown) => unknown) => (create?: unknown) =>
    create ? keep(make(create)) : (later: unknown) => keep(make(later));
  const { create, createStore } = library;
  return { ...library, stores, create: keeping(create), createStore: keeping(createStore) };
});

const { stores } = jest.requireMock<{ stores: StoreApi<unknown>[] }>('zustand');

/** The configuration is spoiled like an answer. */
const configuration = 'content configuration';

interface Screen {
  row: Row;
  answers: Answer[];
  /** The answers that are spoiled on this screen. */
  own: Answer[];
}

type Phone = Awaited<ReturnType<typeof openPhone>>;

async function recordScreens(phone: Phone): Promise<Screen[]> {
  const known = new Set<string>();
  const screens: Screen[] = [];
  for (const row of rowsOf(knownLists()[0]!.id)) {
    const sections = Object.entries(phone.content).filter(([name]) =>
      row.sections?.some((section) => section === name),
    );
    const told = await phone.record(row);
    const answers = [
      ...told.filter(({ name }) => !row.unanswered?.includes(name)),
      { name: configuration, request: '', status: 200, body: Object.fromEntries(sections) },
    ].map((answer) => ({ ...answer, body: cutLists(answer.body, row.entries ?? 8) }));
    // Only the first answer of a name is spoiled, and only where no earlier screen had that name,
    // unless `again` lists it. The configuration is own to every screen.
    const own = answers.filter(({ name, status }, place) => {
      const isFirst = answers.findIndex((answer) => answer.name === name) === place;
      const isOwn = name === configuration || !known.has(name) || row.again?.includes(name);
      return isFirst && isOwn && status === 200;
    });
    // The configuration is always among them, so a single own answer means that the screen brought
    // no request to spoil.
    if (own.length === 1 && !row.sections) throw new Error(`${row.screen} asks for nothing new`);
    // Noted after `own` is chosen, or else every name would look known already.
    for (const { name } of answers) known.add(name);
    screens.push({ row, answers, own });
  }
  return screens;
}

const failureNotice = /No pudimos|Volver a intentar|Se produjo un error/;
const emptiness = /^(¡?Aún no|¡?Sin |No hay|Pronto|No encontramos)/;
const nonsense = /\bNaN\b|undefined|\[object/;

/** Draws a screen with each field of its answers spoiled, and tells what is wrong then. */
async function findFaults(
  { row, answers, own }: Screen,
  phone: Phone,
  recordedAt: number,
): Promise<string[]> {
  const draw = (change: (answer: Answer) => unknown) => {
    // Mocks remember each call, and there are very many.
    jest.clearAllMocks();
    // All are drawn at the same moment: minutes that go by would change what they say.
    jest.setSystemTime(recordedAt);
    const changed = answers.map((answer) =>
      own.includes(answer) ? { ...answer, body: change(answer) } : answer,
    );
    const { body } = changed.find(({ name }) => name === configuration)!;
    return phone.replay(row, changed, { ...phone.content, ...(body as object) });
  };
  const sound = await draw(({ body }) => body);
  // Spoils in lists leave the first entry sound, so a text that survives with one entry per list
  // doesn't depend on the spoiled ones.
  const shortened = await draw(({ body }) => cutLists(body, 1));
  /** The texts that have to stay when only entries of lists are spoiled. */
  const lasting = sound.texts.filter((text) => shortened.texts.includes(text));

  function faultIn({ texts, failures }: Sight, spoils: PlacedSpoil[]): string | undefined {
    // Texts that the sound drawing has too are no sign of a fault, even when they match.
    const saying = (pattern: RegExp) =>
      texts.filter((text) => pattern.test(text) && !sound.texts.includes(text));
    const notices = saying(failureNotice);
    // An odd value in a vital field makes the answer unreadable, and the screen mustn't claim then
    // that there is nothing. With null it may.
    const isUnreadable = spoils.some(({ isVital, kind }) => isVital && kind !== 'null');
    const isInLists = spoils.every(({ isInEntry }) => isInEntry);

    if (texts.length === 0) return 'the screen is blank';
    // A missing part is accepted when a new notice tells the customer about it.
    if (failures.length > 0 && notices.length === 0) return `a part is missing: ${failures}`;
    const wrong = [
      ...saying(nonsense),
      ...(isUnreadable ? saying(emptiness) : []),
      ...(spoils.some(mayFail) ? [] : notices),
    ];
    if (wrong.length > 0) return `it says "${wrong}"`;
    const lost = isInLists ? lasting.filter((text) => !texts.includes(text)) : [];
    return lost.length > 0 ? `it lacks "${lost}"` : undefined;
  }

  // Draws all these spoils at once, and on a fault draws each half again. Five are split into two
  // and three, since `slice` cuts 2.5 down to 2.
  async function look(spoils: PlacedSpoil[]): Promise<string[]> {
    const fault = faultIn(await draw((answer) => spoil(answer, spoils)), spoils);
    if (!fault) return [];
    if (spoils.length === 1) return [`${row.screen}, ${describe(spoils[0]!)}: ${fault}`];
    const half = spoils.length / 2;
    return [...(await look(spoils.slice(0, half))), ...(await look(spoils.slice(half)))];
  }

  const spoils = spoilsOf(own);
  // Kept apart because one spoil that may fail excuses the notices of its whole drawing, and would
  // hide those that others cause.
  const drawings = [
    ...share(spoils.filter(mayFail)),
    ...share(spoils.filter((each) => !mayFail(each))),
  ];
  const faults: string[] = [];
  for (const drawing of drawings) faults.push(...(await look(drawing)));
  return faults;
}

/** So long because the test draws hundreds of screens. */
const patience = 20 * 60_000;

test(
  'no odd value in an answer or in the content blanks a screen or costs more than itself',
  async () => {
    for (const method of ['log', 'warn', 'error'] as const) console[method] = () => {};
    const phone = await openPhone(stores);
    // These two screens read what the others have to know of a customer.
    for (const screen of ['home', 'lists']) await phone.record({ screen });
    // Remembered again, so that every screen starts with what these two have read.
    await phone.remember();
    const screens = await recordScreens(phone);
    phone.close();

    const recordedAt = Date.now();
    // Not earlier, as recording waits on real timers. The replays keep the moment of recording,
    // which the dates in the answers fit.
    jest.useFakeTimers({ now: recordedAt });
    const faults: string[] = [];
    for (const screen of screens) faults.push(...(await findFaults(screen, phone, recordedAt)));
    expect(faults).toEqual([]);
  },
  patience,
);
