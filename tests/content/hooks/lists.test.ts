import { forgetCustomer, removeTokens } from '@/framework/storage/sessionCookies';
import { findByIdentifier, findSkus } from '@/state/catalog/catalogRequests';
import { createList, isNameTaken } from '@/state/lists/createList';
import { deleteList, knownLists, loadLists, renameList } from '@/state/lists/customLists';
import { createDocument, readDocuments, updateDocument } from '@/state/lists/documents';
import { loadItems, removeItems, saveSkus, useSavedItems } from '@/state/lists/savedItems';
import { setCookie } from '@/state/token/setCookie';
import { tokenStore } from '@/state/token/tokenStore';

import { openApp, type TestedApp } from './openApp';
import { openShop } from './openShop';

const shop = openShop();
const [rice, coffee, shirt] = ['9001', '9002', '9005'] as const;
const eva = {
  email: 'eva@example.co',
  password: 'Papaya-43',
  lists: { Mercado: [rice, coffee, rice], Asado: [] },
};

const { setTimeout } = globalThis;
const { now } = Date;
let skipped = 0;
const pass = (ms: number) => void (skipped += ms);

/** Skips the three seconds that the app waits until the platform's search knows a change. */
const skipWaits = ((run: () => void, ms?: number) => {
  if (ms !== 3000) return setTimeout(run, ms);
  pass(ms);
  return setImmediate(run);
}) as typeof setTimeout;

beforeEach(async () => {
  jest.spyOn(Date, 'now').mockImplementation(() => now() + skipped);
  jest.spyOn(globalThis, 'setTimeout').mockImplementation(skipWaits);
  await shop.control('POST', 'customers', eva);
});

const signIn = (
  app: TestedApp,
  { email, password }: Pick<typeof eva, 'email' | 'password'> = eva,
) => app.run('useSignInWithEmailAndPasswordAuthentication', { email, password });

/** Eva's app, which knows her lists and what is in them. */
async function openLists() {
  const app = await openApp(shop.url);
  useSavedItems.setState({ known: null });
  await signIn(app);
  await loadLists(app.hooks);
  for (const { id } of knownLists()) await loadItems(app.hooks, id);
  return app;
}

const idOf = (name: string) => knownLists().find((list) => list.name === name)!.id;
const itemsOf = (listId: string) => useSavedItems.getState().known?.lists[listId] ?? [];

type Content = [name: string, skuIds: string[]][];
const inOrder = (lists: Content): Content =>
  lists.map(([name, skuIds]): Content[0] => [name, skuIds.sort()]).sort();

const shown = () =>
  inOrder(knownLists().map(({ id, name }) => [name, itemsOf(id).map(({ skuId }) => skuId)]));

/** What the platform has, once its search knows all that was written. */
async function kept({ hooks }: TestedApp): Promise<Content> {
  pass(1000);
  const read = async (...what: [kind: 'WL' | 'WI', field: string, by: [string, string]]) => {
    const reply = await readDocuments(hooks, what[0], [what[1]], what[2]);
    if (reply.came !== 'answer') throw new Error('The store must answer');
    return reply.answer.map(({ id, fields }) => ({ id, value: fields[0]!.value }));
  };
  const lists = await read('WL', 'name', ['owner', eva.email]);
  return inOrder(
    await Promise.all(
      lists.map(async ({ id, value }): Promise<Content[0]> => {
        const items = await read('WI', 'skuId', ['listId', id]);
        return [value, items.map((item) => item.value)];
      }),
    ),
  );
}

const market: Content[0] = ['Mercado', [rice, rice, coffee]];
const barbecue: Content[0] = ['Asado', []];

interface Write {
  match: string;
  run(app: TestedApp): Promise<{ came: string }>;
  gives: Content;
}
const writes: Record<string, Write> = {
  'a new list': {
    match: 'createDocument',
    run: ({ hooks }) => createList(hooks, ' Fiesta '),
    gives: [[' Fiesta ', []], barbecue, market],
  },
  'another name': {
    match: 'updateDocument',
    run: ({ hooks }) => renameList(hooks, idOf('Asado'), 'Mercado'),
    gives: [['Mercado', []], market],
  },
  'a deleted list': {
    match: 'updateDocument',
    run: ({ hooks }) => deleteList(hooks, idOf('Asado')),
    gives: [market],
  },
  'a saved product': {
    match: 'createDocument',
    run: ({ hooks }) => saveSkus(hooks, idOf('Asado'), [shirt], itemsOf(idOf('Asado'))),
    gives: [['Asado', [shirt]], market],
  },
  'a product that goes, saved twice': {
    match: 'updateDocument',
    run: ({ hooks }) => {
      const items = itemsOf(idOf('Mercado')).filter(({ skuId }) => skuId === rice);
      return removeItems(hooks, idOf('Mercado'), items);
    },
    gives: [barbecue, ['Mercado', [coffee]]],
  },
};

const faults = [
  { kind: 'refuse', came: 'refusal' },
  { kind: 'error', came: 'nothing' },
  { kind: 'drop', came: 'nothing' },
  { kind: 'timeout', came: 'answer' },
  { kind: 'lose-answer', came: 'answer' },
];
const cases = Object.entries(writes).flatMap(([name, write]) =>
  faults.map((fault) => ({ name, ...write, ...fault })),
);

test.each(cases)('$name, and $kind', async ({ match, run, gives, kind, came }) => {
  const app = await openLists();
  await shop.control('POST', 'faults', { match, kind, times: 1 });
  expect(await run(app)).toMatchObject({ came });
  expect(shown()).toEqual(await kept(app));

  if (came !== 'answer') expect(await run(app)).toMatchObject({ came: 'answer' });
  expect(shown()).toEqual(inOrder(gives));
  expect(await kept(app)).toEqual(inOrder(gives));
});

test('an order becomes a list in several attempts', async () => {
  const app = await openLists();
  const skuIds = [rice, shirt, rice];
  const create = () => createList(app.hooks, 'Pedido', skuIds);
  const hit = (kind: string, skip: number) =>
    shop.control('POST', 'faults', { match: 'createDocument', kind, skip, times: 1 });

  await hit('refuse', 2);
  expect(await create()).toMatchObject({ came: 'refusal' });
  expect(isNameTaken('Pedido')).toBe(true);
  expect(isNameTaken('Pedido', skuIds)).toBe(false);
  await hit('drop', 0);
  expect(await create()).toMatchObject({ came: 'nothing' });
  expect(await create()).toMatchObject({ came: 'answer', answer: idOf('Pedido') });
  const order: Content[0] = ['Pedido', [rice, rice, shirt]];
  expect(await kept(app)).toEqual([barbecue, market, order]);
  expect(shown()).toEqual([barbecue, market, order]);
  expect(isNameTaken('Pedido', skuIds)).toBe(true);
});

test('what was done without an answer is seen once the lists can be read again', async () => {
  const app = await openLists();
  await shop.control('POST', 'faults', { match: 'updateDocument', kind: 'lose-answer', times: 2 });
  await shop.lose('documents');
  expect(await renameList(app.hooks, idOf('Mercado'), 'Semana')).toEqual({ came: 'nothing' });
  expect(await deleteList(app.hooks, idOf('Asado'))).toEqual({ came: 'nothing' });
  await shop.lose('updateDocument');
  expect(await renameList(app.hooks, idOf('Mercado'), 'Quincena')).toEqual({ came: 'nothing' });
  expect(await loadLists(app.hooks)).toEqual({ came: 'nothing' });
  expect(await loadItems(app.hooks, idOf('Mercado'))).toEqual({ came: 'nothing' });
  expect(shown()).toEqual([barbecue, market]);

  await shop.control('DELETE', 'faults');
  await loadLists(app.hooks);
  expect(shown()).toEqual([['Semana', market[1]]]);
});

test('a new list comes first, however late the app hears of it', async () => {
  const { hooks } = await openLists();
  await createList(hooks, 'Fiesta');
  await shop.control('POST', 'faults', { match: 'createDocument', kind: 'lose-answer', times: 1 });
  await createList(hooks, 'Viaje');
  expect(knownLists().map(({ name }) => name)).toEqual(['Viaje', 'Fiesta', 'Mercado', 'Asado']);
});

test('a list that was there before is not taken for one that got lost', async () => {
  const app = await openApp(shop.url);
  await signIn(app);
  await shop.control('POST', 'faults', { match: 'createDocument', kind: 'drop', times: 1 });
  expect(isNameTaken('Mercado')).toBe(false);
  expect(await createList(app.hooks, 'Mercado', [shirt])).toEqual({ came: 'nothing' });
  expect(await kept(app)).toEqual([barbecue, market]);
});

test('what another phone has done to the lists is taken over, and what was done here isn’t undone', async () => {
  const app = await openLists();
  await updateDocument(app.hooks, 'WL', idOf('Asado'), { active: 'false' });
  await updateDocument(app.hooks, 'WL', idOf('Mercado'), { name: 'Semana' });
  pass(1000);
  await loadLists(app.hooks);
  expect(shown()).toEqual([['Semana', market[1]]]);

  // The platform's search doesn't know these changes yet.
  await renameList(app.hooks, idOf('Semana'), 'Quincena');
  await renameList(app.hooks, idOf('Quincena'), 'Mes');
  await createList(app.hooks, 'Fiesta');
  await loadLists(app.hooks);
  expect(shown()).toEqual([
    ['Fiesta', []],
    ['Mes', market[1]],
  ]);
});

test('a list without a name gets one that its customer can see and change', async () => {
  const app = await openApp(shop.url);
  await signIn(app);
  await createDocument(app.hooks, 'WL', { name: '', owner: eva.email, active: 'true' });
  pass(1000);
  await loadLists(app.hooks);
  expect(knownLists().map(({ name }) => name)).toContain('Mi lista');
  expect(await renameList(app.hooks, idOf('Mi lista'), 'Viaje')).toMatchObject({ came: 'answer' });
  await loadLists(app.hooks);
  expect(knownLists().map(({ name }) => name)).toContain('Viaje');
});

test('a sign-in that has run out is renewed for all that is written, or ends the session', async () => {
  const app = await openLists();
  const listId = idOf('Asado');
  const save = (...skuIds: string[]) => saveSkus(app.hooks, listId, skuIds, itemsOf(listId));
  const runOut = async () => {
    pass(10_000);
    await setCookie('VtexIdclientAutCookie_norvanta', 'old');
    await setCookie('VtexIdclientAutCookie', 'old');
  };
  const { email } = eva;
  await tokenStore.write(await shop.control('POST', 'tokens', { email, expiresInDays: 90 }));
  await runOut();
  expect(await save(rice, coffee)).toMatchObject({ came: 'answer' });
  expect(await kept(app)).toEqual([['Asado', [rice, coffee]], market]);

  await removeTokens();
  await runOut();
  expect(await save(shirt)).toEqual({ came: 'nothing' });
  expect(app.state('authentication').value).not.toBe('authorized');
});

test('names are compared letter for letter', async () => {
  await openLists();
  expect(['Mercado', 'mercado', 'Mercado '].map((name) => isNameTaken(name))).toEqual([
    true,
    false,
    false,
  ]);
});

test('nothing is written into what belongs to nobody, or asked in words of others', async () => {
  const app = await openLists();
  app.seen.length = 0;
  expect(await renameList(app.hooks, '', 'Mío')).toMatchObject({ came: 'refusal' });
  expect(await deleteList(app.hooks, 'a-stranger’s')).toMatchObject({ came: 'refusal' });
  const strange = { id: '', listId: 'a', skuId: rice };
  expect(await removeItems(app.hooks, 'a', [strange])).toMatchObject({ came: 'refusal' });
  expect(await loadItems(app.hooks, 'a" OR owner="b')).toEqual({ came: 'answer', answer: [] });
  expect(app.seen).toEqual([]);
});

test('who signs out in the middle leaves nothing for the next customer', async () => {
  const app = await openLists();
  const next = { ...eva, email: 'leo@example.co', lists: { Pedido: [] } };
  await shop.control('POST', 'customers', next);
  await shop.control('POST', 'faults', { match: 'createDocument', kind: 'lose-answer', times: 1 });
  jest.spyOn(globalThis, 'setTimeout').mockImplementation(((run: () => void, ms?: number) => {
    if (ms !== 3000) return setTimeout(run, ms);
    const change = async () => {
      await app.run('useLogout');
      await forgetCustomer();
      await signIn(app, next);
      run();
    };
    return void change();
  }) as unknown as typeof setTimeout);

  expect(await createList(app.hooks, 'Pedido', [rice])).toEqual({ came: 'nothing' });
  expect(knownLists()).toEqual([]);
  expect(useSavedItems.getState().known).toBeNull();
  await loadLists(app.hooks);
  expect(await loadItems(app.hooks, idOf('Pedido'))).toEqual({ came: 'answer', answer: [] });
});

test('of a long list that is being written nothing more is, once its customer has signed out', async () => {
  const app = await openLists();
  const next = { ...eva, email: 'leo@example.co', lists: {} };
  await shop.control('POST', 'customers', next);
  let written = 0;
  const hooks: typeof app.hooks = {
    ...app.hooks,
    async useCreateDocument(input) {
      const answer = await app.hooks.useCreateDocument!(input);
      written++;
      if (written === 20) {
        await app.run('useLogout');
        await forgetCustomer();
        await signIn(app, next);
      }
      return answer;
    },
  };
  const saved = await saveSkus(hooks, idOf('Asado'), Array<string>(21).fill(rice), []);
  expect([saved, written]).toEqual([{ came: 'nothing' }, 20]);
});

test('products are found by their own numbers alone, and so are saved SKUs, in their order and at their own prices', async () => {
  const { hooks } = await openApp(shop.url);
  // The first one is the number of a product, but no SKU.
  const values = ['1', shirt, coffee, '9004'];
  const named = await findByIdentifier(hooks, 'useProductsByIdentifier', values);
  expect(named).toMatchObject({ answer: [{ productId: '1' }] });
  const found = await findSkus(hooks, values);
  expect(found).toMatchObject({
    answer: [
      { id: shirt, productId: '4', price: { value: 29000 } },
      { id: coffee, productId: '2', price: { value: 12900 } },
      { id: '9004', productId: '4', price: { value: 25000 } },
    ],
  });
});
