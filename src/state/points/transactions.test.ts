import { filterByDate, parseDate } from './filterByDate';
import { formatPoints } from './formatPoints';
import { type GroupRecord, normalizeTransactions } from './normalizeTransactions';

const row = {
  fecha: '5/3/2024',
  transaccion: 'T1',
  nombreNegocio: 'Norvanta Calle 80',
  montoTransaccion: '2599.9',
  puntos: 25,
};
const shown = { transactionDate: '5/3/2024', transactionNumber: 'T1' };
const atShop = { ...shown, transactionPlace: 'Norvanta Calle 80' };

test.each([
  [
    'Acumulación',
    {
      transactionType: 'Acumulación',
      pointsAccumulated: '+25',
      transactionAmount: '$\u00a02.599',
    },
  ],
  ['Redención', { transactionType: 'Redención', pointsRedeemed: '25' }],
  ['Vencimientos', { transactionType: 'Vencimiento', pointsRedeemed: '25' }],
  ['Acumulación ', { transactionType: 'Otro tipo de transacción' }],
  ['acumulación', { transactionType: 'Otro tipo de transacción' }],
])('a movement of the type "%s"', (tipoTransaccion, expected) => {
  const records = [{ todos: [{ ...row, tipoTransaccion }] }];
  expect(normalizeTransactions(records, 'todos')).toEqual([{ ...atShop, ...expected }]);
});

test.each(['Acumulación', 'Redención', 'Vencimientos'])(
  'a movement of the type "%s" that has no value tells none',
  (tipoTransaccion) => {
    const bare = { ...row, tipoTransaccion, montoTransaccion: null, puntos: null };
    const [movement] = normalizeTransactions([{ todos: [bare] }], 'todos');
    expect(movement).toEqual({ ...atShop, transactionType: expect.any(String) });
  },
);

test('a group is found wherever it stands, and one that is missing or empty has no movements', () => {
  const spent = { ...row, tipoTransaccion: 'Redención' };
  const records: GroupRecord[] = [
    { todos: [spent] },
    { redencion: [{ ...spent, transaccion: 'T2' }, spent], acumulacion: null },
  ];
  const numbers = (group: 'redencion' | 'vencidos' | 'acumulacion') =>
    normalizeTransactions(records, group).map(({ transactionNumber }) => transactionNumber);
  expect(numbers('redencion')).toEqual(['T2', 'T1']);
  expect([...numbers('vencidos'), ...numbers('acumulacion')]).toEqual([]);
});

test('a range of days has both of its ends, and nothing without a date', () => {
  const on = (transactionDate?: string) => ({
    ...atShop,
    transactionType: 'Redención',
    transactionDate,
  });
  const movements = ['4/3/2024', '05/03/2024', '6/3/24', undefined, '7/3/2024'].map(on);
  const between = (start: string, end: string) =>
    filterByDate(movements, parseDate(start), parseDate(end)).map((one) => one.transactionDate);
  expect(parseDate('5/3/2024')).toEqual(new Date(2024, 2, 5));
  expect(between('5/3/2024', '6/3/2024')).toEqual(['05/03/2024', '6/3/24']);
  expect(between('5/3/2024', '5/3/2024')).toEqual(['05/03/2024']);
  expect(between('6/3/2024', '5/3/2024')).toEqual([]);
});

test('points have dots from five digits on', () => {
  expect([0, 1234, 12345, 1234567].map(formatPoints)).toEqual(['0', '1234', '12.345', '1.234.567']);
});
