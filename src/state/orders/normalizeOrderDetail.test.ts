import normalizeOrderDetail from './normalizeOrderDetail';
import type { OrderLine } from './OrderDocument';
import { orderItem } from './orderItem';

const line: OrderLine = {
  id: '11',
  name: 'Arroz 1 kg',
  quantity: 2,
  price: 1234567,
  listPrice: 1300000,
  sellingPrice: 1200000,
  seller: 'norvantaswl1013vrumo',
  imageUrl: 'https://pictures.example/arroz.png',
  detailUrl: '/arroz/p',
  additionalInfo: { brandName: 'Diana' },
};
const order = {
  orderId: '1050-01',
  status: 'payment-approved',
  value: 2419134,
  creationDate: '2024-05-02T11:00:00.9876543+00:00',
  items: [line, { ...line, id: '12', imageUrl: null, additionalInfo: null }],
  totals: [{ value: 2469134 }, { value: -50000 }, { value: 0 }],
  shippingData: {
    address: { street: 'Calle 10 # 43-12', city: 'Medellín', complement: null },
    logisticsInfo: [
      {
        shippingEstimateDate: '2024-05-03T11:00:00+00:00',
        deliveryWindow: {
          startDateUtc: '2024-05-03T13:00:00+00:00',
          endDateUtc: '2024-05-03T15:00:00+00:00',
        },
      },
    ],
  },
  paymentData: {
    transactions: [{ transactionId: 'A', payments: [{ paymentSystemName: 'Visa' }] }],
  },
};

test('what is sold by weight has the price of a unit, and not that of a kilo', () => {
  const papaya = { ...line, price: 490000, sellingPrice: 245000, unitMultiplier: 0.5 };
  expect(orderItem(papaya).price.value).toBe('$\u00a02.450');
});

test('an order becomes what its screens show', () => {
  const item = {
    id: '11',
    name: 'Arroz 1 kg',
    price: {
      itemId: '11',
      value: '$\u00a012.345',
      listPrice: 1300000,
      sellerName: 'norvantaswl1013vrumo',
      sellerId: 'norvantaswl1013vrumo',
      sellingPrice: '$\u00a012.000',
    },
    brand: 'Diana',
    images: [{ url: 'https://pictures.example/arroz.png', imageId: '', imageText: 'default' }],
    path: '/arroz/p',
    quantity: 2,
    selectedSku: [],
    selectedSkuImage: '',
  };
  const withoutPicture = { url: '', imageId: '', imageText: 'default' };
  expect(normalizeOrderDetail(order)).toEqual({
    id: '1050-01',
    status: 'payment-approved',
    items: [
      item,
      {
        ...item,
        id: '12',
        price: { ...item.price, itemId: '12' },
        brand: undefined,
        images: [withoutPicture],
      },
    ],
    estimateDate: 'viernes, 3 de mayo de 2024',
    estimateTimeStart: '01:00 PM',
    estimateTimeEnd: '03:00 PM',
    laterDeliveries: [],
    creationDate: 'jueves, 2 de mayo de 2024',
    creationDateUnix: 1714647600,
    paymentMethod: 'Visa',
    address: { street: 'Calle 10 # 43-12', city: 'Medellín' },
    productsPrice: '$\u00a024.191',
    subTotal: '$\u00a024.691',
    discount: '-$\u00a0500',
    shippingPrice: '$\u00a00',
    subTotalTax: '',
    totalValue: '$\u00a024.191',
  });
});

test('an order can come in parts, the nearest first', () => {
  const [soon] = order.shippingData.logisticsInfo;
  const later = { shippingEstimateDate: '2024-05-08T11:00:00+00:00' };
  const shippingData = { logisticsInfo: [later, soon, soon] };
  expect(normalizeOrderDetail({ ...order, shippingData })).toMatchObject({
    estimateDate: 'viernes, 3 de mayo de 2024',
    estimateTimeStart: '01:00 PM',
    laterDeliveries: [{ estimateDate: 'miércoles, 8 de mayo de 2024', estimateTimeStart: '' }],
  });
});

test('what an order lacks is empty, and its dates are still to come', () => {
  expect(normalizeOrderDetail({ orderId: '7', status: 'canceled', totals: null })).toEqual({
    id: '7',
    status: 'canceled',
    estimateDate: 'Calculando...',
    estimateTimeStart: '',
    estimateTimeEnd: '',
    laterDeliveries: [],
    creationDate: 'Calculando...',
    creationDateUnix: 0,
    address: {},
    productsPrice: '',
    subTotal: '',
    discount: '',
    shippingPrice: '',
    subTotalTax: '',
    totalValue: '',
  });
});

test('a payment without a name is known by its transaction', () => {
  const paymentData = { transactions: [{ transactionId: 'NO-PAYMENT', payments: [] }] };
  expect(normalizeOrderDetail({ ...order, paymentData })?.paymentMethod).toBe('No Payment');
});

test.each([undefined, null, {}, { errors: [{ message: 'Not found' }] }, [order]])(
  '%j is no order',
  (answer) => {
    expect(normalizeOrderDetail(answer)).toBeUndefined();
  },
);

test.each([
  ['norvantaswl1013vrumo', 1],
  ['NORVANTA', 'NORVANTA'],
  ['1', '1'],
])('whoever follows an order knows the seller %s as %s', (seller, sellerId) => {
  const { price } = orderItem({ ...line, seller }, { isOwnSeller1: true });
  expect(price).toMatchObject({ sellerId, sellerName: seller });
});
