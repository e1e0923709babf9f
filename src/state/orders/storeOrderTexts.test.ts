import type { OrderStatusView } from './normalizeOrderStatus';
import type { StoreOrderRecord } from './StoreOrderRecord';
import {
  carrierOf,
  cityText,
  deliveryText,
  documentText,
  lastWindow,
  nextDay,
  windowText,
} from './storeOrderTexts';

const window = (start?: string, end?: string): StoreOrderRecord => ({
  shippingData: {
    logisticsInfo: [{ deliveryWindow: { startDateUtc: start, endDateUtc: end } }],
  },
});
const estimate = (shippingEstimate?: string): StoreOrderRecord => ({
  shippingData: { logisticsInfo: [{ shippingEstimate }] },
});
const order = (estimateDate: string) => ({ estimateDate }) as OrderStatusView;

test.each([
  ['2024-05-03T08:00:00+00:00', '2024-05-03T10:30:00+00:00', '8:00AM - 10:30AM'],
  ['2024-05-03T12:00:00Z', '2024-05-03T14:00:00.000Z', '12:00PM - 2:00PM'],
  ['2024-05-03T00:15:00Z', 'luego', '12:15AM'],
  [undefined, undefined, ''],
])('an order that comes from %s to %s comes "%s"', (start, end, text) => {
  expect(windowText(window(start, end))).toBe(text);
});

test('an order is there once its last part has come', () => {
  const [today, later] = ['2024-05-03T10:30:00Z', '2024-05-08T18:00:00Z'].map((endDateUtc) => ({
    deliveryWindow: { endDateUtc },
  }));
  const last = (...logisticsInfo: object[]) => lastWindow({ shippingData: { logisticsInfo } });
  expect(last(later!, today!)).toEqual(later!.deliveryWindow);
  expect(last({}, today!)).toBeUndefined();
});

test('of an order in parts each day is told, and the hours once', () => {
  const [groceries] = window('2024-05-03T08:00:00Z', '2024-05-03T12:00:00Z').shippingData!
    .logisticsInfo!;
  const part = (shippingEstimate: string, shippingEstimateDate: string) => ({
    ...groceries,
    shippingEstimate,
    shippingEstimateDate,
  });
  const logisticsInfo = [part('3bd', '2024-05-07T17:00:00Z'), part('1bd', '2024-05-03T17:00:00Z')];
  const record = { shippingData: { logisticsInfo } };
  expect(deliveryText(record)).toBe('1 y 3 días hábiles');
  expect(windowText(record)).toBe('8:00AM - 12:00PM');
});

test.each([
  ['2024-05-02T20:00:00Z', '3 may'],
  // It is late, and still to come.
  ['2024-05-03T20:00:00Z', '3 may'],
  ['2024-05-04T20:00:00Z', '8 may'],
  ['2024-05-09T20:00:00Z', '8 may'],
])('at %s the next part comes on %s', (now, day) => {
  jest.useFakeTimers({ now: new Date(now) });
  const days = ['2024-05-08T17:00:00Z', '2024-05-03T17:00:00Z'];
  const logisticsInfo = days.map((shippingEstimateDate) => ({ shippingEstimateDate }));
  expect(nextDay({ shippingData: { logisticsInfo } })).toBe(day);
});

test.each([
  ['5bd', 'Calculando...', '5 días hábiles'],
  ['1bd', 'Calculando...', '1 día hábil'],
  ['20m', 'jueves, 2 de mayo de 2024', '2 de mayo de 2024'],
  [undefined, 'Calculando...', 'Calculando...'],
])('an estimate of %s and the day "%s" are "%s"', (shippingEstimate, day, text) => {
  expect(deliveryText(estimate(shippingEstimate), order(day))).toBe(text);
});

test.each([
  ['Cédula de ciudadanía (CC)', 'C.C 52998877'],
  ['Cédula de extranjería (CE)', 'C.E 52998877'],
  [undefined, '52998877'],
])('the document of somebody with a %s', (documentType, text) => {
  expect(documentText({ documentType }, '52998877')).toBe(text);
});

test.each([
  ['BARRANQUILLA - ATLANTICO', 'BARRANQUILLA. Atlantico'],
  ['BOGOTA D.C. - CUNDINAMARCA', 'BOGOTA D.C. Cundinamarca'],
  ['CALI - VALLE DEL CAUCA', 'CALI. Valle Del Cauca'],
  ['MEDELLIN', 'MEDELLIN'],
  [undefined, 'Medellín'],
])('the city %s is written "%s"', (city, text) => {
  expect(cityText({ city }, 'Medellín')).toBe(text);
});

const parcel = { transportadora: 'Envíos del Sur', seguimiento: 'https://sur.example/7' };
test.each<[string, StoreOrderRecord, ReturnType<typeof carrierOf>]>([
  ['with a page', parcel, { name: 'Envíos del Sur', page: 'https://sur.example/7' }],
  [
    'with something else than a page',
    { ...parcel, seguimiento: 'javascript:alert("http://")' },
    { name: 'Envíos del Sur', page: undefined },
  ],
  ['that can’t be followed', { ...parcel, seguimiento: '' }, undefined],
  ['for an order that a shop brings', { ...parcel, ...window('2024-05-03T08:00:00Z') }, undefined],
  [
    'that only the delivery names',
    {
      seguimiento: 'https://sur.example/7',
      shippingData: { logisticsInfo: [{ deliveryCompany: 'Rápidos' }] },
    },
    { name: 'Rápidos', page: 'https://sur.example/7' },
  ],
])('a carrier %s', (_, record, carrier) => {
  expect(carrierOf(record)).toEqual(carrier);
});
