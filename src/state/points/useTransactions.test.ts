import { act, renderHook, waitFor } from '@testing-library/react-native';

import type { AppStateName } from '@/device/appState';
import { answered, nothing, type Reply } from '@/framework/requests/Reply';

import type { TransactionInfo } from './normalizeTransactions';
import { readAllTransactions, readTransactions } from './readPoints';
import { useTransactions } from './useTransactions';

jest.mock('@/framework/screens/ExtensionProvider', () => ({ useExtension: () => ({ hooks: {} }) }));
jest.mock('./readPoints');
const mockListeners = new Set<(state: AppStateName) => void>();
jest.mock('@/device/appState', () => ({
  ...jest.requireActual('@/device/appState'),
  onAppStateChange(listener: (state: AppStateName) => void) {
    mockListeners.add(listener);
    return () => void mockListeners.delete(listener);
  },
}));

const on = (transactionDate: string, transactionType: string): TransactionInfo => ({
  transactionDate,
  transactionType,
  transactionNumber: '',
  transactionPlace: '',
});
const earned = on('5/3/2024', 'Acumulación');
const spent = on('7/3/2024', 'Redención');
const lost = on('1/4/2024', 'Vencimiento');

/** Lets a test answer each choice when it likes. */
let answers: ((reply: Reply<TransactionInfo[]>) => void)[];

async function openMovements() {
  answers = [];
  jest.mocked(readAllTransactions).mockResolvedValue(answered([lost, spent, earned]));
  jest
    .mocked(readTransactions)
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const { result } = renderHook(useTransactions);
  await waitFor(() => expect(result.current.hasAny).toBe(true));
  return {
    now: () => result.current,
    choose: (group: 'todos' | 'redencion' | 'vencidos') =>
      act(() => void result.current.chooseGroup(group)),
    answer: (place: number, reply: Reply<TransactionInfo[]>) =>
      act(async () => answers[place]!(reply)),
  };
}

test('of two quick choices the last one is shown, whichever answer comes first', async () => {
  const { now, choose, answer } = await openMovements();
  choose('redencion');
  choose('vencidos');
  await answer(0, answered([spent]));
  expect(now()).toMatchObject({ isFiltering: true, filter: { group: 'vencidos' } });
  await answer(1, answered([lost]));
  expect(now()).toMatchObject({ isFiltering: false, transactions: [lost] });

  choose('redencion');
  choose('vencidos');
  await answer(3, answered([lost]));
  await answer(2, answered([spent]));
  expect(now()).toMatchObject({ filter: { group: 'vencidos' }, transactions: [lost] });
});

test('a choice whose movements did not come leaves all as it was, and says which it was', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const { now, choose, answer } = await openMovements();
  const [from, to] = [new Date(2024, 2, 5), new Date(2024, 2, 7)];
  act(() => now().chooseDay({ from }));
  act(() => now().chooseDay({ to }));
  choose('vencidos');
  expect(now().filter).toEqual({ group: 'vencidos' });
  await answer(0, nothing);
  expect(now()).toMatchObject({
    isFiltering: false,
    failedGroup: 'vencidos',
    filter: { group: 'todos', from, to },
    transactions: [spent, earned],
  });
});

test('two days take the place of a kind, and a kind that of the days', async () => {
  const { now, choose, answer } = await openMovements();
  choose('redencion');
  await answer(0, answered([spent]));
  act(() => now().chooseDay({ from: new Date(2024, 2, 7) }));
  expect(now()).toMatchObject({ filter: { group: 'redencion' }, transactions: [spent] });
  act(() => now().chooseDay({ to: new Date(2024, 3, 1) }));
  expect(now()).toMatchObject({ filter: { group: 'todos' }, transactions: [lost, spent] });
  choose('redencion');
  await answer(1, answered([spent]));
  expect(now().filter.from).toBeUndefined();
});

test('who comes back after a long time sees the movements of now, and of the kind that they chose', async () => {
  const { now, choose, answer } = await openMovements();
  choose('redencion');
  await answer(0, answered([spent]));
  const later = on('9/3/2024', 'Redención');
  jest.mocked(readAllTransactions).mockResolvedValue(answered([later, lost, spent, earned]));

  const turn = (state: AppStateName) =>
    act(async () => mockListeners.forEach((tell) => tell(state)));
  await turn('background');
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
  await turn('active');
  await answer(1, answered([later, spent]));
  expect(now()).toMatchObject({ filter: { group: 'redencion' }, transactions: [later, spent] });
  act(() => now().chooseDay({ from: new Date(2024, 2, 8) }));
  act(() => now().chooseDay({ to: new Date(2024, 2, 10) }));
  expect(now().transactions).toEqual([later]);
});
