import { expressPaymentLabel, installmentsText, paymentLabel } from './payment';

const credit = { group: 'creditCard', lastDigits: '4242' };

test.each([
  [{ paymentMethod: 'No Payment', paymentData: credit }, 'No Payment'],
  [{ paymentData: { ...credit, group: 'PSE' } }, 'PSE'],
  [{ paymentMethod: 'Cash', paymentData: {} }, ''],
  [{ paymentMethod: 'Cash', paymentData: { lastDigits: '1' } }, 'Efectivo'],
  [{ paymentMethod: 'Visa', paymentData: credit }, 'Tarjeta de crédito | **** 4242'],
  [
    { paymentData: { paymentSystemName: 'Tarjeta de Crédito Norvanta', lastDigits: '4417' } },
    'Tarjeta de crédito | **** 4417',
  ],
  [{ paymentData: { lastDigits: '4242' } }, 'Tarjeta de debito | **** 4242'],
  [{}, ''],
])('an express order with %j was paid with "%s"', (order, label) => {
  expect(expressPaymentLabel(order)).toBe(label);
});

test.each([
  [{ paymentSystemName: 'PSE', paymentSystem: '17' }, 'Pago online PSE'],
  [{ paymentSystemName: 'Cash', paymentSystem: '17' }, 'Pago en caja'],
  [{ paymentSystem: '205', group: 'PSE' }, 'Contraentrega Codensa'],
  [{ paymentSystemName: 'Pagos', group: 'PSE' }, 'Pago online PSE'],
  [{ paymentSystemName: 'Cash' }, 'Contraentrega efectivo'],
  [{ paymentSystemName: 'CardPromissory' }, 'Contraentrega Tarjeta Norvanta'],
  [{ ...credit, paymentSystemName: 'Tarjeta Débito' }, 'Tarjeta débito | **** 4242'],
  [{ ...credit, paymentSystemName: 'Visa' }, 'Tarjeta de crédito | **** 4242'],
  [{ paymentSystemName: 'Tarjeta de Crédito Norvanta' }, 'Tarjeta de crédito '],
  [{ paymentSystem: '4', lastDigits: '1' }, 'Tarjeta de crédito | **** 1'],
  [{ paymentSystemName: 'Maestro', lastDigits: '1' }, 'Tarjeta débito | **** 1'],
  [{ paymentSystemName: 'Vale', group: 'giftCard' }, 'Vale'],
])('an order of the main store with %j was paid with "%s"', (paymentData, label) => {
  expect(paymentLabel({ paymentData })).toBe(label);
});

test('an order that cost nothing says so', () => {
  const paymentMethod = 'No Payment';
  expect(paymentLabel({ paymentMethod, paymentData: credit })).toBe('No Payment');
});

test.each([
  [3, '03 Cuotas'],
  [12, '12 Cuotas'],
  [0, ''],
  [undefined, ''],
])('%s instalments are written "%s"', (installments, text) => {
  expect(installmentsText(installments)).toBe(text);
});
