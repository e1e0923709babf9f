import { settings } from '@/device/settings';

import { orderGroupIn } from './orderGroupIn';

const store = settings.NORVANTA_WEB_STORE;

test.each([
  [`${store}/checkout/orderPlaced/?og=42`, '42'],
  [`${store}/checkout/orderPlaced?utm=app&og=1400000500001-01&x=1#/`, '1400000500001-01'],
  [`${store}/checkout/orderPlaced/`, undefined],
  [`${store}/checkout/orderPlaced/?og=../home`, undefined],
  [`${store}/checkout/?orderFormId=7#/payment`, undefined],
  [`${store}/checkout/?next=/orderPlaced&og=42`, undefined],
  ['https://bank.example/checkout/orderPlaced/?og=42', undefined],
  [`https://bank.example/?back=${store}/checkout/orderPlaced/?og=42`, undefined],
  ['', undefined],
])('%s tells of the orders %s', (url, group) => {
  expect(orderGroupIn(url)).toBe(group);
});
