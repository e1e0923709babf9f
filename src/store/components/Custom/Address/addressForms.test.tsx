/*
 * Mounts the forms for a new and for a changed address in a small host and uses them as a customer
 * does, through labels, lists and the save button. `open` or `edit` renders a form, `type`,
 * `choose` and `fill` enter values, and `save` presses the button and waits for what follows. What
 * comes of it is read from the screen or from the arguments of `mockDeliverTo`, which stands in
 * for the real delivery. Sign-in state is set before a form is opened, and a special delivery
 * outcome before saving.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentType, useState } from 'react';

import { updateInProfile } from '@/state/address/profileAddresses';
import type { ProfileAddress } from '@/state/address/types';

import { EditAddressForm } from './EditAddressForm';
import { RegisterAddress } from './RegisterAddress';
import type { SheetFormProps } from './types';

const mockSend = jest.fn();
const mockDeliverTo = jest.fn();
/**
 * Read anew at each `getData` call, so a test can set it after the mock was made. Jest lifts
 * `jest.mock` above the imports and lets its factories use outer variables whose names start with
 * `mock`.
 */
let mockAuthentication: object;
let mockSelect: (address: ProfileAddress) => void;
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    StateMachine: { getData: () => mockAuthentication, send: mockSend },
  }),
}));
// The rest of the module stays real because the form takes the text of its "unknown" error from
// `notFoundIn`.
jest.mock('./useDeliverTo', () => ({
  ...jest.requireActual('./useDeliverTo'),
  useDeliverTo({ onSelected }: { onSelected: typeof mockSelect }) {
    // Keeps the form's callback, since the mocked delivery never calls it: a test calls
    // `mockSelect` itself to play a successful delivery.
    mockSelect = onSelected;
    return mockDeliverTo;
  },
}));

const mockSpeak = jest.fn((_words: string) => () => {});
// The arrow function puts off reading `mockSpeak` until something is spoken. The factory can run
// during the imports, when that constant has no value yet.
jest.mock('@/device/speech/speak', () => ({ speak: (words: string) => mockSpeak(words) }));

const signedIn = { value: 'authorized', context: {} };
const home: ProfileAddress = {
  id: '1',
  addressId: 'a1',
  addressName: 'Casa',
  state: 'ANTIOQUIA',
  city: 'MEDELLÍN',
  street: 'Calle 10 # 43D-30',
  complement: 'Apto 201',
};

beforeEach(() => {
  // Clears the recorded calls but not the return values, so the default outcome is set again
  // below. Otherwise a pending promise from one test would reach the next.
  jest.clearAllMocks();
  mockAuthentication = { value: 'unauthorized', context: {} };
  mockDeliverTo.mockResolvedValue('changed');
});

let reopen: () => void;
/**
 * The host stays mounted when the sheet closes and only `isOpen` changes, which lets a test look
 * at what the form remembers after `reopen`.
 */
function open(Form: ComponentType<SheetFormProps>) {
  function Host() {
    const [isOpen, setIsOpen] = useState(true);
    reopen = () => setIsOpen(true);
    const sheet = {
      displayActionSheet: isOpen,
      closeActionSheet: setIsOpen,
      notices: null,
      hasNotice: false,
    };
    return (
      <Form
        sheet={sheet}
        addressNames={['casa', 'oficina']}
        setIsLoadingDomicile={jest.fn()}
        fetchAddresses={jest.fn()}
        setShowModalAddress={jest.fn()}
        setShowModalCoverage={jest.fn()}
      />
    );
  }
  render(<Host />);
}
/**
 * The wrapper component is made once for each call, so it keeps its identity when the host renders
 * again. Made inside the host, it would mount a new form each time and lose what was typed.
 */
const edit = (address: ProfileAddress, addressNameIdentifier?: string) =>
  open(
    (props) => EditAddressForm({ ...props, address, addressNameIdentifier }) as React.ReactElement,
  );

/** The last one of that name: the sheet around the form may have it too. */
const field = (label: string) => screen.getAllByLabelText(label).at(-1)!;
const type = (label: string, text: string) => fireEvent.changeText(field(label), text);
/**
 * Opens the list by a label that starts with its name and a colon, narrows it by search, then
 * presses the one match.
 */
const choose = (list: string, place: string) => {
  fireEvent.press(screen.getByLabelText(new RegExp(`^${list}:`)));
  fireEvent.changeText(screen.getByPlaceholderText(/^Busca tu/), place);
  fireEvent.press(screen.getByText(place));
};
const button = () => screen.getByLabelText('Guardar cambios');
/**
 * A button without any accessibility state counts as enabled too.
 */
const canSave = () => button().props.accessibilityState?.disabled !== true;
/**
 * The async `act` lets validation and settled promises finish before the test goes on. It doesn't
 * wait for a delivery that is still pending.
 */
const save = () => act(async () => void fireEvent.press(button()));
const isThere = (text: string) => screen.queryByText(text) !== null;

/**
 * The order matters: a new department empties the city, and in an edited address a new city
 * empties the street and the complement.
 */
function fill({ name = 'Finca', street = 'Calle 5 # 10-20', complement = '' } = {}) {
  type('Identificador', name);
  choose('Departamento', 'Antioquia');
  choose('Ciudad', 'Medellín');
  type('Dirección', street);
  type('Información adicional', complement);
}

test("a guest's new address has what is known and nothing else", async () => {
  open(RegisterAddress);
  type('Identificador', 'Finca');
  type('Dirección', 'Calle 5 # 10-20');
  // Without a department the list of cities doesn't open, so the form's title is still to be seen.
  fireEvent.press(screen.getByLabelText(/^Ciudad:/));
  expect(isThere('Añadir una dirección')).toBe(true);

  choose('Departamento', 'Antioquia');
  expect(canSave()).toBe(false);
  choose('Ciudad', 'Medellín');
  expect(canSave()).toBe(true);
  // Another department drops "Medellín", and the form can't be saved until a city is chosen again.
  choose('Departamento', 'Santander');
  expect(canSave()).toBe(false);
  choose('Ciudad', 'Barbosa');

  await save();
  const [address, keep] = mockDeliverTo.mock.calls[0];
  expect(JSON.parse(JSON.stringify(address))).toEqual({
    addressName: 'Finca',
    addressId: 'Finca',
    addressType: 'residential',
    street: 'Calle 5 # 10-20',
    complement: '',
    city: 'Barbosa',
    state: 'Santander',
    country: 'COL',
    isDisposable: false,
  });
  // A guest has no profile to keep the address in, so no second argument is passed.
  expect(keep).toBeUndefined();
});

test("a signed-in customer's new address goes into the profile", async () => {
  mockAuthentication = signedIn;
  open(RegisterAddress);
  fill();
  await save();
  expect(mockDeliverTo).toHaveBeenCalledWith(expect.anything(), expect.any(Function));
});

/**
 * One character more than the 50 that are allowed.
 */
const long = 'a'.repeat(51);
// Each row replaces one value of `fill`. "ñ" breaks two rules, and the one about length is shown;
// "Cl 5" has four characters. An empty name doesn't disable the button once department, city and
// street are there, so its message comes from the press.
test.each([
  [{ name: '' }, 'Campo obligatorio'],
  [{ name: 'ñ' }, 'Mínimo 3 caracteres'],
  [{ name: long }, 'Máximo 50 caracteres'],
  [{ name: 'Peñón' }, 'Solo se permiten letras, números y espacios (sin tildes ni símbolos)'],
  [{ street: 'Cl 5' }, 'Mínimo 5 caracteres'],
  [{ street: long }, 'Máximo 50 caracteres'],
  [{ complement: long }, 'Máximo 50 caracteres'],
])('%j: %s', async (entered, message) => {
  open(RegisterAddress);
  fill(entered);
  // The rules are checked on saving, not while one types.
  expect(isThere(message)).toBe(false);
  await save();
  expect(isThere(message)).toBe(true);
  expect(mockDeliverTo).not.toHaveBeenCalled();
});

test('while it is being saved nothing changes, and after a failure all is as it was typed', async () => {
  let answer = (_outcome: string) => {};
  mockDeliverTo.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  open(RegisterAddress);
  fill();
  fireEvent.press(button());
  // The second press comes before the first has got through validation and must not send the
  // address twice.
  fireEvent.press(button());
  await act(async () => {});
  expect(mockDeliverTo).toHaveBeenCalledTimes(1);
  expect(field('Dirección').props.editable).toBe(false);

  // Only the outcome "changed" resets the form; any other leaves the values and the button as they
  // were.
  await act(async () => answer('failed'));
  expect(field('Dirección').props).toMatchObject({ editable: true, value: 'Calle 5 # 10-20' });
  expect(canSave()).toBe(true);
});

test('what was typed, and what became of it, outlives a press beside the sheet', async () => {
  let answer = (_outcome: string) => {};
  mockDeliverTo.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  open(RegisterAddress);
  fill();
  await save();
  fireEvent.press(screen.getAllByLabelText('Cerrar')[0]!);
  expect(isThere('Añadir una dirección')).toBe(false);
  // The answer arrives while the sheet is closed, and its error must still be there when it opens
  // again.
  await act(async () => answer('unknown'));
  act(reopen);
  expect(field('Dirección').props.value).toBe('Calle 5 # 10-20');
  expect(
    isThere('No encontramos esta dirección en Medellín. Revísala o inténtalo más tarde.'),
  ).toBe(true);

  // The service may find it later.
  mockDeliverTo.mockResolvedValue('changed');
  // An "unknown" street isn't counted among the fields to correct, so the same values can be sent
  // again.
  await save();
  // The form is empty for the next address.
  expect(field('Dirección').props.value).toBe('');
});

test('while an address cannot be saved, one reads why', async () => {
  open(RegisterAddress);
  expect(isThere('Falta: identificador, departamento, ciudad, dirección')).toBe(true);
  // Names are compared in lower case: "Casa" meets "casa" in `addressNames`.
  fill({ name: 'Casa' });
  expect(isThere('Revisa: identificador')).toBe(true);
  type('Identificador', 'Finca');
  expect(screen.queryByText(/^(Falta|Revisa)/)).toBeNull();
});

const taken = 'El nombre de la dirección se encuentra registrada, por favor ingresa una nueva';
test('a screen reader says what is still missing, and nothing of it once the address is saved', async () => {
  open(RegisterAddress);
  fill();
  // `fill` enters the street as the last of the needed fields; the complement after it is
  // optional.
  expect(mockSpeak).toHaveBeenLastCalledWith('Falta: dirección');
  mockSpeak.mockClear();
  await save();
  // Saving empties the form, so everything is missing again, but that is no news for the customer.
  expect(mockSpeak).not.toHaveBeenCalled();
});

test('the name of another address is refused, the own one is not', () => {
  edit(home);
  // Nothing has been changed yet. "CASA" then counts as a change, and as the address's own name it
  // isn't taken, although "casa" is in the list.
  expect(canSave()).toBe(false);
  type('Identificador', 'CASA');
  expect([canSave(), isThere(taken)]).toEqual([true, false]);
  type('Identificador', 'Oficina');
  expect([canSave(), isThere(taken)]).toEqual([false, true]);
});

// The second column is the label passed along with the address. What is saved must be the stored
// name and not that label.
test.each([
  ['Mamá', 'Mamá'],
  ['a1b2c3d4e5', 'Dirección 1'],
])('the name "%s" from the web store stays as it is, until it is another', async (name, label) => {
  edit({ ...home, addressName: name }, label);
  type('Información adicional', 'Apto 202');
  await save();
  expect(mockDeliverTo).toHaveBeenCalledWith(
    expect.objectContaining({ addressName: name, complement: 'Apto 202' }),
    undefined,
  );
  // A new name has to keep the rules, and "á" breaks them; the unchanged "Mamá" was exempt.
  type('Identificador', 'Papá');
  await save();
  expect(isThere('Solo se permiten letras, números y espacios (sin tildes ni símbolos)')).toBe(
    true,
  );
  expect(mockDeliverTo).toHaveBeenCalledTimes(1);
});

test('only an address that stays where it is keeps its point', async () => {
  const geoCoordinates = [-75.57, 6.21];
  edit({ ...home, geoCoordinates });
  // Both rounds use the same open form: the first changes only the complement, the second the
  // street, which makes the old point wrong.
  for (const [name, text, point] of [
    ['Información adicional', 'Apto 202', geoCoordinates],
    ['Dirección', 'Vereda El Salado', undefined],
  ] as const) {
    type(name, text);
    await save();
    expect(mockDeliverTo.mock.lastCall[0].geoCoordinates).toBe(point);
  }
});

test('a house’s number that stands apart is a part of the street from now on', async () => {
  edit({ ...home, street: 'Calle 10', number: '43D-30' });
  expect(field('Dirección').props.value).toBe('Calle 10 43D-30');
  type('Información adicional', 'Apto 202');
  await save();
  expect(mockDeliverTo.mock.lastCall[0]).toMatchObject({
    street: 'Calle 10 43D-30',
    number: undefined,
  });
});

test('what tells a house from others of its street stays until that changes', async () => {
  // The street of `home` already has its house number, so this one stays apart instead of being
  // joined to it.
  edit({ ...home, number: 'Torre 2-301' });
  const numberAfter = async () => {
    await save();
    return mockDeliverTo.mock.lastCall[0].number;
  };
  type('Identificador', 'Finca');
  expect(await numberAfter()).toBe('Torre 2-301');
  type('Dirección', 'Calle 5 # 10-20');
  expect(await numberAfter()).toBeUndefined();
  // Another municipality has a street of that name too.
  choose('Ciudad', 'Envigado');
  // The text equals the first street again, yet the number must not come back, because the city is
  // now "Envigado".
  type('Dirección', home.street!);
  expect(await numberAfter()).toBeUndefined();
});

test('in another municipality the street is another one', () => {
  edit(home);
  choose('Ciudad', 'Envigado');
  expect(field('Dirección').props.value).toBe('');
  expect(field('Información adicional').props.value).toBe('');
  expect(canSave()).toBe(false);
  type('Dirección', 'Calle 5 # 10-20');
  expect(canSave()).toBe(true);
});

// Only an address with a `cacheId` of a signed-in customer is kept through `updateInProfile`, and
// its `addressId` follows the new name. The other two keep "a1".
test.each([
  ['of a profile', signedIn, { cacheId: 'c1' }, 'Finca', updateInProfile],
  ['of a cart', signedIn, {}, 'a1', undefined],
  ['of a guest', { value: 'guest' }, { cacheId: 'c1' }, 'a1', undefined],
])('changes an address %s', async (_whose, authentication, ids, addressId, keep) => {
  mockAuthentication = authentication;
  edit({ ...home, ...ids });
  type('Identificador', 'Finca');
  await save();
  expect(mockDeliverTo).toHaveBeenCalledWith(
    {
      ...home,
      ...ids,
      addressName: 'Finca',
      addressId,
      state: 'Antioquia',
      city: 'Medellín',
      country: 'COL',
      isDisposable: false,
    },
    keep,
  );

  // Plays the successful delivery: the chosen address goes to the state machine under its `id`,
  // with `state` repeated as `department`.
  const changed = { ...home, addressName: 'Finca' };
  mockSelect(changed);
  expect(mockSend).toHaveBeenCalledWith('geoManager', 'EDIT-ADDRESS', {
    id: '1',
    fields: { ...changed, department: 'ANTIOQUIA' },
  });
});
