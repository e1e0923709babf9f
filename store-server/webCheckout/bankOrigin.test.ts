import { bankOrigin } from './bankOrigin';

test.each([
  ['http://localhost:4000/checkout/', 'http://127.0.0.1:4000'],
  ['http://127.0.0.1:4000/checkout/', 'http://localhost:4000'],
  ['http://192.168.1.5:4000/checkout/', undefined],
])('a store at %s has its bank at %s', (store, bank) => {
  expect(bankOrigin(new URL(store))).toBe(bank);
});
