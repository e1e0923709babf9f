import normalizeOrderDetail from './normalizeOrderDetail';
import normalizeOrderStatus from './normalizeOrderStatus';

const payment = { paymentSystemName: 'Visa', group: 'creditCard', lastDigits: '1111' };
const order = {
  orderId: '1050-01',
  status: 'handling',
  salesChannel: '5',
  value: 1234567,
  creationDate: '2024-05-02T17:00:00.9876543+00:00',
  authorizedDate: '2024-05-02T17:30:00+00:00',
  items: [{ id: '11', name: 'Arroz 1 kg', quantity: 2, price: 1, seller: 'norvantaswl1013vrumo' }],
  totals: [{ value: 1234567 }, { value: 0 }, { value: 0 }],
  shippingData: { address: { street: 'Calle 10 # 43-12', city: 'Medellín', complement: 'Apto 3' } },
  paymentData: { transactions: [{ transactionId: 'A', payments: [payment] }] },
  clientProfileData: {
    firstName: 'Ana',
    lastName: 'Ríos',
    email: 'ana@example.co',
    document: '52998877',
    phone: '+573001112233',
  },
};

test('who follows an order also sees when it was paid and how, and who it is for', () => {
  const { items: _items, address: _address, ...both } = normalizeOrderDetail(order)!;
  const {
    estimateTimeStart: _start,
    estimateTimeEnd: _end,
    laterDeliveries: _later,
    productsPrice: _price,
    ...described
  } = both;
  expect(normalizeOrderStatus(order)).toEqual({
    ...described,
    orderId: '1050-01',
    isExpress: true,
    items: [expect.objectContaining({ price: expect.objectContaining({ sellerId: 1 }) })],
    address: order.shippingData.address,
    hourAuthorized: '12:30 p.m',
    dateAuthorized: order.authorizedDate,
    dataUser: {
      name: 'Ana Ríos',
      email: 'ana@example.co',
      document: '52998877',
      phone: '(+57) 3001112233',
    },
    paymentData: payment,
  });
});

test.each([
  ['573001112233', '(+57) 3001112233'],
  ['+1 305 5550123', '+1 305 5550123'],
])('the telephone %s has its country’s code once', (phone, shown) => {
  const told = { ...order, clientProfileData: { phone } };
  expect(normalizeOrderStatus(told)!.dataUser.phone).toBe(shown);
});

test('an old order lacks most of that', () => {
  expect(
    normalizeOrderStatus({ orderId: '7', status: 'invoiced', clientProfileData: null }),
  ).toEqual(
    expect.objectContaining({
      orderId: '7',
      hourAuthorized: '',
      dataUser: { name: '', phone: '' },
      paymentData: undefined,
    }),
  );
  expect(normalizeOrderStatus({ errors: ['Not found'] })).toBeUndefined();
});
