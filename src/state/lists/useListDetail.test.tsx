import { act, renderHook } from '@testing-library/react-native';

import { GlobalStateContext } from '@/framework/machines/GlobalStateContext';
import { startMachines, stateMachines } from '@/framework/machines/stateMachines';
import { ExtensionProvider } from '@/framework/screens/ExtensionProvider';
import { useToastState } from '@/framework/toasts/toastHost';
import { machine } from '@/state/machines/machine';
import { machineActions } from '@/state/machines/machineActions';

import { product, seller, sku } from '../catalog/catalogFixtures';
import { buyList } from './buyList';
import { useSavedItems } from './savedItems';
import { useListDetail } from './useListDetail';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockScreen,
  useFocusEffect: jest.requireActual('react').useEffect,
}));
jest.mock('../address/ensureAddress', () => ({ ensureAddress: () => true }));
jest.mock('./buyList', () => ({ buyList: jest.fn() }));
const mockScreen = { isFocused: () => true };
/** What happens when the customer comes back after a long time. */
let mockRenew: () => Promise<(() => void) | undefined>;
jest.mock('@/framework/navigation/useRenewal', () => ({
  useRenewal: (read: typeof mockRenew) => void (mockRenew = read),
}));
jest.mock('@/framework/commerce/useCommons', () => {
  const { useStateMachines } = jest.requireActual('@/framework/machines/useStateMachines');
  const { stateMachineAccess } = jest.requireActual('@/framework/machines/stateMachineAccess');
  return {
    useCommons: () => ({ StateMachine: stateMachineAccess(useStateMachines(), jest.fn()) }),
  };
});

/** The SKUs of Ana's list in the order of its items, which are named after their places. */
let saved: string[];
let ended: string[];
/** Whether another phone has deleted the list. */
let isDeleted: boolean;
/** The requests that fail until they no longer stand here: hooks, or SKUs that are looked up. */
let broken: Set<string>;
/** The SKUs of each look-up. */
let lookUps: string[][];
let expressLookUps: string[][];
let unsold: string;

const document = (id: string, fields: object) => ({
  id,
  fields: Object.entries(fields).map(([key, value]) => ({ key, value })),
});
const hooks: any = {
  async useGetDocuments({ documents: { acronym, where, page } }: any) {
    if (broken.has(acronym)) return null;
    if (broken.has('silence')) return new Promise(() => {});
    const items = saved.map((skuId, place) => document(`${place}`, { id: `${place}`, skuId }));
    const documents =
      acronym === 'WL'
        ? [document('mercado', { name: 'Mercado' })].filter(
            () => isDeleted === where.includes('active=false'),
          )
        : items.filter(({ id }) => where.includes('"mercado"') && !ended.includes(id));
    const part = documents.slice((page - 1) * 100, page * 100);
    return {
      useGetDocuments: { documents: part.map((each) => (broken.has(each.id) ? null : each)) },
    };
  },
  async useUpdateDocument({ input }: any) {
    if (broken.has('update')) return { useUpdateDocument: { errors: [{ message: 'No' }] } };
    ended.push(input.document.fields[0].value);
    return { useUpdateDocument: { updateDocument: {} } };
  },
  async useProductsByIdentifier({ input: { values } }: any) {
    lookUps.push(values);
    if (values.some((id: string) => broken.has(id))) return null;
    const found = values.filter((id: string) => id !== unsold);
    const productsByIdentifier = found.map((id: string) =>
      product([sku(id, seller())], { productName: `ARROZ ${id}` }),
    );
    return { useProductsByIdentifier: { productsByIdentifier } };
  },
  async useProductsByIdentifierSC({ input: { values } }: any) {
    expressLookUps.push(values);
    return { useProductsByIdentifierSC: { productsByIdentifier: [{ items: [{ itemId: 'a' }] }] } };
  },
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  [saved, ended, broken, lookUps, expressLookUps] = [[], [], new Set(), [], []];
  unsold = 'x';
  isDeleted = false;
  useSavedItems.setState({ known: null });
});

const pass = (ms = 1) => act(() => jest.advanceTimersByTimeAsync(ms));

async function open(...skuIds: string[]) {
  saved = skuIds;
  const host = startMachines({ machine, machineActions });
  stateMachines.send('authentication', 'LOGIN');
  stateMachines.send('authentication', 'LOGIN_SUCCESS');
  stateMachines.send('authentication', 'SET_USER_DATA', { user: { email: 'ana@example.co' } });
  return visit(host);
}

async function visit(host: ReturnType<typeof startMachines>, listId = 'mercado') {
  const { result } = renderHook(() => useListDetail(listId), {
    wrapper: ({ children }) => (
      <GlobalStateContext value={host}>
        <ExtensionProvider data={{ hooks }}>{children}</ExtensionProvider>
      </GlobalStateContext>
    ),
  });
  await pass();
  return {
    host,
    list: () => result.current,
    /** What came of each SKU: its product is told by its id. */
    found: () =>
      result.current.skus.map(({ found }) => (typeof found === 'object' ? found.id : found)),
    remove: async (id: string) => {
      const found = result.current.skus.find(({ skuId }) => skuId === id)!.found as any;
      await act(() => result.current.removeProduct(found));
    },
    retry: async () => {
      act(() => result.current.retry());
      await pass();
    },
  };
}

const told = () => {
  const { shown } = useToastState.getState();
  return shown?.text1 ?? shown?.text2;
};

test('ten SKUs are looked up at a time, each once, and what failed alone is asked for again', async () => {
  const many = [...'abcdefghij', ...'klmnopqrst', ...'uvx'];
  broken.add('l');
  const { found, retry, list } = await open(...many, 'a');
  expect(list()).toMatchObject({ state: 'filled', name: 'Mercado' });
  const without = (failed: string[]) =>
    many.map((id) => (failed.includes(id) ? 'failed' : id === unsold ? 'unsold' : id));
  expect(found()).toEqual(without([...'klmnopqrst']));
  expect(lookUps.map((ids) => ids.length)).toEqual([10, 10, 3]);

  broken.clear();
  await retry();
  expect(found()).toEqual(without([]));
  expect(lookUps.slice(3)).toEqual([[...'klmnopqrst']]);
});

test('a list of more records than the platform tells at a time is whole', async () => {
  const many = Array.from({ length: 201 }, (_, place) => `${place}`);
  // One that can't be read doesn't end it.
  broken.add('7');
  const { found } = await open(...many);
  expect(found()).toEqual(many.filter((sku) => sku !== '7'));
});

test('after a long time each SKU is looked up again, and stays as it was until that has worked', async () => {
  const { found } = await open(...'abcdefghijkl');
  broken.add('l');
  expect(await mockRenew()).toBeUndefined();
  expect(found()).toEqual([...'abcdefghijkl']);

  broken.clear();
  lookUps = [];
  unsold = 'b';
  act((await mockRenew())!);
  expect(found()).toEqual(['a', 'unsold', ...'cdefghijkl']);
  expect(lookUps.map((ids) => ids.length)).toEqual([10, 2]);
});

test('a list that cannot be read is neither empty nor forgotten', async () => {
  broken.add('WI');
  const { host, list, retry } = await open('a');
  expect(list().state).toBe('failure');
  broken.clear();
  await retry();
  expect(list().state).toBe('filled');

  broken.add('WI');
  const next = await visit(host);
  expect(next.found()).toEqual(['a']);
  expect(next.list().isOutdated).toBe(true);
  broken.clear();
  await next.remove('a');
  expect(next.list().state).toBe('empty');
});

test.each([
  ['nobody’s', 'otra', 'missing'],
  ['one without products', 'mercado', 'empty'],
])('the list that a link names is %s', async (_, listId, state) => {
  const { host } = await open();
  const { list } = await visit(host, listId);
  expect(list().state).toBe(state);
});

test('a removed product goes with all its items, and stays when the platform keeps one', async () => {
  const { found, remove, list } = await open('a', 'b', 'a');
  broken.add('update');
  await remove('a');
  expect(told()).toBe('Ocurrió un error. Por favor, intenta de nuevo.');
  expect(found()).toEqual(['a', 'b']);

  broken.clear();
  await remove('a');
  expect(told()).toBe('Arroz a se quitó de la lista de favoritos.');
  expect(ended).toEqual(['0', '2']);
  expect(found()).toEqual(['b']);
  await act(() => list().emptyList());
  expect(list().state).toBe('empty');
  expect(told()).toBe('Los ítems de la lista se borraron correctamente');
});

test('what another phone has saved since stays in a list that is emptied, and is shown', async () => {
  const { found, list } = await open('a', 'b');
  saved = ['a', 'b', 'c', 'a'];
  await act(() => list().emptyList());
  await pass();
  expect(ended).toEqual(['0', '1', '3']);
  expect(found()).toEqual(['c']);
});

test('without a signal for reading it, a list loses what was seen in it, and isn’t called empty', async () => {
  const { list, remove, retry } = await open('a');
  broken.add('WI');
  await remove('a');
  expect(told()).toBe('Arroz a se quitó de la lista de favoritos.');
  expect(list().state).toBe('failure');
  broken.clear();
  await retry();
  expect(list().state).toBe('empty');
});

test('what the list holds by now is bought, and what is shown where that can’t be known', async () => {
  jest.mocked(buyList).mockClear();
  const { list } = await open('a', 'b');
  const buy = async () => {
    const purchase = list().buy();
    await pass(6000);
    await purchase;
    return jest.mocked(buyList).mock.lastCall?.[1].map(({ skuId }) => skuId);
  };
  saved = ['b', 'c', 'c'];
  expect(await buy()).toEqual(['b', 'c']);
  saved = ['d'];
  broken.add('silence');
  expect(await buy()).toEqual(['b', 'c']);

  broken.clear();
  isDeleted = true;
  await buy();
  expect(buyList).toHaveBeenCalledTimes(2);
  expect(list().state).toBe('missing');
});

test('goods are those of the store where the customer is, and the other store is asked once', async () => {
  const { list, remove } = await open('a', 'b');
  const send = (event: string, payload: Record<string, unknown>) =>
    act(() => stateMachines.send('settingsStore', event, payload));
  send('ADD_SETTINGS', { appSettings: { salesChannel: '5' } });
  await pass();
  expect(expressLookUps).toEqual([]);
  send('AVAILABLE_VRUMO', { isVrumo: true });
  await pass();
  const isVrumo = () => list().skus.map(({ found }) => (found as any).isVrumo);
  expect(isVrumo()).toEqual([true, undefined]);
  await remove('b');
  expect(expressLookUps).toEqual([['a', 'b']]);

  send('SWITCH_STORE', { vrumo: true });
  await pass();
  expect(isVrumo()).toEqual([undefined]);
  expect(lookUps).toEqual([['a', 'b'], ['a']]);
  expect(expressLookUps).toHaveLength(1);
});

test('the express store is asked about fifty SKUs at a time, and the marks of all are known', async () => {
  const { list } = await open(...Array.from({ length: 50 }, (_, index) => `${index}`), 'a');
  const send = (event: string, payload: Record<string, unknown>) =>
    act(() => stateMachines.send('settingsStore', event, payload));
  send('ADD_SETTINGS', { appSettings: { salesChannel: '5' } });
  send('AVAILABLE_VRUMO', { isVrumo: true });
  await pass();
  expect(expressLookUps.map((ids) => ids.length)).toEqual([50, 1]);
  expect(list().skus.at(-1)!.found).toMatchObject({ id: 'a', isVrumo: true });
});
