/*
 * Runs the address machine on a chosen context and checks the form and the list after each event.
 * `start` lays stored fields over the initial context and can begin in another state. The sample
 * addresses differ in what they lack, a name, an id or coordinates, because matching and filling
 * in depend on just that. The tests read one context object throughout, so they rely on the
 * actions changing it in place.
 */
import { startMachine } from '@/framework/machines/startMachine';

import actions from './actions';
import { geoManager, type Address, type GeoManagerContext } from './definition';

/** Runs the machine on its first context, with the stored fields laid over it. */
function start(stored: object = {}, initial = geoManager.config.initial) {
  const { config } = geoManager;
  // A shallow merge: a stored `addAddressForm` takes the place of the whole initial form, and
  // isn't filled up from it.
  const context = { ...config.context, ...stored };
  const machine = startMachine({ config: { ...config, initial, context } }, actions);
  return {
    context: machine.state().context as GeoManagerContext,
    value: () => machine.state().value,
    send: (type: string, payload?: object) => machine.send({ type, ...payload }),
  };
}

const failures = jest.spyOn(console, 'error');
// An error that is logged while a test runs makes that test fail, even if its own expectations
// hold.
afterEach(() => expect(failures).not.toHaveBeenCalled());

const home: Address = {
  id: 'a',
  addressName: 'Casa',
  street: 'Calle 1',
  city: 'Medellín',
  state: 'Antioquia',
  geoCoordinates: [-75.56, 6.25],
};
const office: Address = { ...home, id: 'b', addressName: 'Oficina', street: 'Calle 2' };
/**
 * The empty name matters: it must not match another address that has no name either.
 */
const unnamed: Address = { id: 'c', addressName: '', street: 'Calle 3', geoCoordinates: [] };
const withoutId: Address = { street: 'Calle 4', geoCoordinates: '' };

// Each row holds the title, the saved list, what the platform gives and the list that must result.
// In the third, "a" is missing from the answer and goes, "b" stays, and the new "c" is put behind
// it.
test.each<[string, unknown, unknown, Address[]]>([
  ['fill an empty list', [], [home, office], [home, office]],
  ['take the place of a text', 'profile.addresses', [home], [home]],
  ['drop those that are gone, and come last', [home, office], [unnamed, office], [office, unnamed]],
  ['leave known ones as they are', [home], [{ ...home, street: 'Calle 9' }], [home]],
  ['need no id', [home], [home, unnamed, withoutId], [home, unnamed, withoutId]],
  ['may be none', [home], [], []],
  ['change nothing when the profile lacks them', [home], 'profile.addresses', [home]],
  ['change nothing when they are missing', [home], undefined, [home]],
])('addresses from the platform %s', (_, addressList, given, expected) => {
  const { context, send } = start({ addressList });
  send('FETCH_FROM_CLOUD', { addressList: given });
  expect(context.addressList).toEqual(expected);
  // Without `selectAutomatic` the form stays as it was at the start.
  expect(context.addAddressForm).toEqual(geoManager.config.context.addAddressForm);
});

test.each([
  ['a pair', [-75.56, 6.25], '-75.56,6.25'],
  ['a text', '-75.56,6.25', '-75.56,6.25'],
  ['none', [], undefined],
])('the first address can be chosen by itself, with %s as coordinates', (_, point, text) => {
  // The coordinates under test sit in the saved copy. The platform's `home` has the same id, so
  // the saved one is kept, and its coordinates are what the form receives as text.
  const { context, send } = start({
    addressList: [{ ...home, geoCoordinates: point }],
    addAddressForm: { department: 'Cundinamarca', country: 'COL' },
  });
  send('FETCH_FROM_CLOUD', { addressList: [home], selectAutomatic: true });
  // `toEqual` treats a key with the value undefined like a missing key, which the row without
  // coordinates needs.
  expect(context.addAddressForm).toEqual({
    ...home,
    department: 'Antioquia',
    country: 'COL',
    geoCoordinates: text,
  });
});

const chosen = { ...unnamed, city: 'Bogotá, D.C.', geoCoordinates: '-74.08,4.6' };

test('a chosen address becomes the form, and gives its saved record the coordinates it lacks', () => {
  const { context, send } = start({ addressList: [home, unnamed] });
  send('UPDATE_USER_LOCATION', { addAddressForm: chosen, reload: true });
  // The form keeps the text "-74.08,4.6", while the saved record, whose pair was empty, receives
  // the numbers.
  expect(context).toMatchObject({
    selectedAddress: 'Calle 3',
    addAddressForm: { ...chosen, country: 'COL', reload: true },
    addressList: [home, { ...unnamed, geoCoordinates: [-74.08, 4.6] }],
  });

  // Now the id is that of `home`, which has coordinates already, so its record must not change.
  // `reload` is left out, and the earlier true must not linger.
  send('UPDATE_USER_LOCATION', { addAddressForm: { ...chosen, id: home.id } });
  expect(context.addressList[0]).toEqual(home);
  expect(context.addAddressForm.reload).toBeUndefined();
});

test('a chosen address without coordinates or id changes no saved one', () => {
  const { context, send } = start({ addressList: [unnamed, withoutId] });
  send('UPDATE_USER_LOCATION', { addAddressForm: { ...chosen, geoCoordinates: '' } });
  // `withoutId` lacks an id as well, but two missing ids don't make a match, so it gets no
  // coordinates.
  send('UPDATE_USER_LOCATION', { addAddressForm: { ...chosen, id: undefined } });
  expect(context.addressList).toEqual([unnamed, withoutId]);
});

test('an entered address comes first, and leaves with its form', () => {
  const { context, send } = start({ addressList: [home] });
  // The department is what the list entry gets as its `state`.
  const entered = { ...chosen, department: 'Bogotá, D.C.' };
  send('UPDATE-ADD-ADDRESS-FORM', { addAddressForm: entered });
  expect(context.addAddressForm).toMatchObject({ ...entered, reload: true });
  expect(context.addressList).toEqual([
    { ...entered, state: 'Bogotá, D.C.', geoCoordinates: [-74.08, 4.6] },
    home,
  ]);

  send('UPDATE-FIRST-GEO', { value: false });
  expect(context.addAddressForm.reload).toBe(false);

  // The form holds "c", so clearing "a" leaves it, and without `deleteMachine` the record of "a"
  // stays too.
  send('CLEAR-ADD-ADDRESS-FORM', { id: home.id });
  expect(context.addAddressForm.street).toBe('Calle 3');
  // This time the id is the form's own: the form is emptied and the record leaves the list.
  send('CLEAR-ADD-ADDRESS-FORM', { id: entered.id, deleteMachine: true });
  expect(context.addAddressForm).toMatchObject({ id: '', street: '', country: 'COL' });
  expect(context.addressList).toEqual([home]);
});

test('the customer goes to the address form and back to the list', () => {
  const { context, send } = start();
  send('ADD-NEW-ADDRESS');
  expect(context.selectedView).toBe('register-address');
  send('REGISTERED-ADDRESS');
  expect(context.selectedView).toBe('domicile');
});

// The second row has no id and finds its record by the name in `fields`. In the third, the empty
// name must match neither the address with an empty name nor the one without any.
test.each([
  ['by its id', { id: 'a', fields: { street: 'New' } }, ['New', 'Calle 2', 'Calle 3', 'Calle 4']],
  [
    'by its name',
    { fields: { addressName: 'Oficina', street: 'New' } },
    ['Calle 1', 'New', 'Calle 3', 'Calle 4'],
  ],
  [
    'never for want of a name',
    { fields: { addressName: '', street: 'New' } },
    ['Calle 1', 'Calle 2', 'Calle 3', 'Calle 4'],
  ],
])('an address is edited %s', (_, payload, streets) => {
  const { context, send } = start({ addressList: [home, office, unnamed, withoutId] });
  send('EDIT-ADDRESS', payload);
  expect(context.addressList.map(({ street }) => street)).toEqual(streets);
});

test('the form takes single fields', () => {
  // The stored form has one field, which shows that a change adds to the form and keeps the rest.
  const { context, send } = start({ addAddressForm: { city: 'Cali' } });
  send('NEW-ADDRESS-HANDLER', { name: 'street', value: 'Calle 5' });
  expect(context.addAddressForm).toEqual({ city: 'Cali', street: 'Calle 5' });
});

// The second row pairs a city with a department that isn't its own. The third uses names that
// plain objects inherit, which must not pass for entries of the table. Both must remove the
// earlier code "05001".
test.each([
  ['Bogotá, D.C.', 'Bogotá, D.C.', '11001'],
  ['Antioquia', 'Bogotá, D.C.', undefined],
  ['__proto__', 'constructor', undefined],
])('the postal code of %s, %s', (department, city, postalCode) => {
  const { context, send } = start({ addAddressForm: { postalCode: '05001' } });
  send('POSTAL-CODE-HANDLER', { department, city });
  expect(context.addAddressForm.postalCode).toBe(postalCode);
});

test('a reset leaves nothing of the customer, each time anew', () => {
  // Begins in "done", so the first reset also shows the way back to "default".
  const { context, send, value } = start({}, 'done');
  const reset = () => {
    send('RESET');
    // A copy, because later events go on changing the context, and `first` must stay as it was for
    // the comparison.
    return JSON.parse(JSON.stringify(context));
  };
  const first = reset();
  expect(value()).toBe('default');

  send('SET-CART-ID', { idCart: '__ofid=1' });
  send('WHITELABEL', { whitelabel: { name: 'x', value: 'Todos' } });
  send('SAVE-USER-VISITS', { visits: 2 });
  send('ADD-NEW-ADDRESS');
  send('SELECTED-ADDRESS-HANDLER', { value: 'Calle 3' });
  expect(context).toMatchObject({ idCart: '__ofid=1', selectedAddress: 'Calle 3' });
  send('UPDATE-ADD-ADDRESS-FORM', { addAddressForm: chosen });
  // Changes the list and the form in place as well, and nothing of this may show after the next
  // reset.
  context.addressList.push(home);
  context.addAddressForm.city = 'Cali';

  // The reset leaves these two, so they are expected on top of the first result.
  const kept = { whitelabel: { name: 'x', value: 'Todos' }, visits: 2 };
  expect(reset()).toEqual({ ...first, ...kept });
  expect(first).toMatchObject({ idCart: null, selectedView: 'domicile', addressList: [] });
  expect(first.addAddressForm.reload).toBe(false);
});
