import NormalizeOrders from './NormalizeOrders';

test('sums an order up', () => {
  const same = {
    sequence: '501',
    status: 'handling',
    statusDescription: 'Preparando entrega',
    salesChannel: '5',
  };
  const found = {
    ...same,
    orderId: '1050-01',
    creationDate: '2024-03-05T11:00:00.0000000+00:00',
    totalValue: 1234567,
    origin: 'Marketplace',
  };
  expect(NormalizeOrders([found])).toEqual([
    { ...same, id: '1050-01', creationDate: '5/3/2024', totalValue: '$\u00a012.345' },
  ]);
  expect(NormalizeOrders()).toEqual([]);
});
