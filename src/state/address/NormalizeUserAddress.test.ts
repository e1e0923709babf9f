import { NormalizeUserAddress } from './NormalizeUserAddress';

const home = { addressId: 'home', geoCoordinate: [-74.08, 4.6], state: 'Bogotá, D.C.' };

test('lists the addresses of a record under the names that the screens read', () => {
  expect(NormalizeUserAddress({ 0: home, 1: null })).toEqual([
    {
      addressId: 'home',
      geoCoordinates: [-74.08, 4.6],
      state: 'Bogotá, D.C.',
      department: 'Bogotá, D.C.',
    },
  ]);
});

test("an address's own fields win over the rebuilt ones", () => {
  const [address] = NormalizeUserAddress([{ ...home, department: 'Cundinamarca' }]);
  expect(address).toMatchObject({ state: 'Bogotá, D.C.', department: 'Cundinamarca' });
});

test.each([[null], ['profile.addresses']])('%j holds no addresses', (nothing) => {
  expect(() => NormalizeUserAddress(nothing as never)).toThrow();
});
