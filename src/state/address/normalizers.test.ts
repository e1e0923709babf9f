import { capitalizeAddress } from '@/store/components/Custom/Address/addressNames';

import { capitalize, NormalizeAddress, normalizePickupPoints } from './normalizers';

test.each([
  ['BOGOTÁ, D.C.', 'Bogotá, d.c.'],
  ['ánimas', 'Ánimas'],
  ['', ''],
  [undefined, undefined],
])('capitalize %j', (text, expected) => expect(capitalize(text)).toBe(expected));

test.each([
  ['CALLE 5 #10-20. BARRIO LA ÁVILA', 'Calle 5 #10-20. Barrio La ávila'],
  ['sta.marta', 'Sta.Marta'],
  ['bogotá, d.c.', 'Bogotá, D.C.'],
  [undefined, undefined],
])('capitalizeAddress %j', (text, expected) => expect(capitalizeAddress(text)).toBe(expected));

test('an address gets the fields that its form has', () => {
  const form = { city: 'CALI', department: 'Valle Del Cauca', neighborhood: 'EL BOSQUE' };
  const address = NormalizeAddress(form);
  expect(address).toMatchObject({
    city: 'Cali',
    state: 'Valle Del Cauca',
    neighborhood: 'El bosque',
  });
  expect(Object.keys(address)).not.toContain('receiverName');
  expect(Object.keys(address)).not.toContain('department');
  expect(NormalizeAddress({ ...form, receiverName: '' }).receiverName).toBe('');
});

test('pickup points keep their places', () => {
  expect(normalizePickupPoints([{ pickupPoint: 'P' }, {}])).toEqual(['P', undefined]);
  expect(normalizePickupPoints()).toBeUndefined();
});
