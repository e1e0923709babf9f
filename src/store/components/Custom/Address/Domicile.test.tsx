/*
 * Runs the address screen against a test shop and the app's real state, with just the navigation
 * and `useCommons` replaced. Most tests sign a customer in or prepare a cart, set faults where
 * needed, open the screen, press what a customer would press, and then read the list, the toast or
 * the state machine. The cart store, the toast and the navigation mock are shared by all tests, so
 * whatever a test changes there has to be put back.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { ExtensionProvider } from '@/framework/screens/ExtensionProvider';
import { toastHost, useToastState } from '@/framework/toasts/toastHost';
import { makeDeliveryAddress } from '@/state/address/makeDeliveryAddress';
import { updateAddressFetch } from '@/state/address/requests/updateAddressFetch';
import { selectedAddresses } from '@/state/address/requests/selectedAddresses';
import type { ProfileAddress } from '@/state/address/types';
import { useCartStore } from '@/state/cart/useCartStore';
import { endOfSession } from '@/state/token/sessionNotice';
import { setCookie } from '@/state/token/setCookie';
import { tokenStore } from '@/state/token/tokenStore';

import { openApp, type TestedApp } from '../../../../../tests/content/hooks/openApp';
import { ana, openShop } from '../../../../../tests/content/hooks/openShop';
import { Address } from './Address';

/**
 * Jest lifts `jest.mock` above the other code and lets its factories use outer variables whose
 * names begin with "mock", so this name and `mockApp` have to keep that beginning.
 */
const mockNavigation = {
  canGoBack: () => true,
  goBack: jest.fn(),
  isFocused: jest.fn(() => true),
  addListener: () => () => {},
};
/**
 * Filled anew before each test. The mock below reads it when `useCommons` is called, not when the
 * factory runs, or it would still be undefined.
 */
let mockApp: TestedApp;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));
jest.mock('@/framework/commerce/useCommons', () => ({
  useCommons: () => ({
    Navigation: { linkTo: jest.fn() },
    StateMachine: { send: mockApp.send, getData: mockApp.state },
  }),
}));

const shop = openShop();
/**
 * Makes requests that match fail in the given way. A test in which the customer tries again with
 * success deletes the faults first, or limits them by `times`.
 */
const fail = (match: string, kind: string, times?: number) =>
  shop.control('POST', 'faults', { match, kind, times });

const home: ProfileAddress = {
  addressName: 'Casa',
  street: 'Calle 5 # 10-20',
  city: 'Bogotá, D.C.',
  state: 'Bogotá, D.C.',
};
/**
 * Differs from `home` in name and street alone, so these two are what tells the addresses apart in
 * the tests.
 */
const office = { ...home, addressName: 'Oficina', street: 'Carrera 7 # 8-9' };

beforeEach(async () => {
  mockNavigation.goBack.mockClear();
  mockApp = await openApp(shop.url);
  // The store outlives a test. Without this the next one would go on with the cart of the one
  // before.
  useCartStore.getState().saveOrderFormId(undefined);
});

// Otherwise `notice` could read the toast of the test before, and an expectation would be met too
// early.
afterEach(toastHost.hide);

const luz = { email: 'luz@example.co', password: ana.password, addresses: [home, office] };
/**
 * The customer has to exist in the shop before the sign-in, and brings both addresses along in the
 * profile.
 */
async function signIn() {
  await shop.control('POST', 'customers', luz);
  await mockApp.run('useSignInWithEmailAndPasswordAuthentication', luz);
}
/**
 * Overwrites the cookies and sends nothing to the state machines, so that the screen finds out by
 * its next request.
 */
async function endSignIn() {
  for (const name of ['VtexIdclientAutCookie', 'VtexIdclientAutCookie_norvanta']) {
    await setCookie(name, 'ended');
  }
}
/**
 * Makes a new element on each call. React may skip the render when it gets the very same element
 * again, which would defeat the `rerender` in the last test.
 */
const book = () => (
  <ExtensionProvider data={{ hooks: mockApp.hooks }}>
    <Address componentName="address-screen" props={{}} />
  </ExtensionProvider>
);
const open = () => render(book());
/**
 * Lists the names in the order of the screen, with doubles, and is empty when there are none. It
 * knows these three names alone: an address called otherwise has to be added to the pattern.
 */
const labels = () =>
  screen.queryAllByText(/^(Casa|Oficina|Finca)$/).map(({ props }) => props.children);
/**
 * Toasts may carry their words in either line; the first one counts if it is there.
 */
const notice = () => {
  const { shown } = useToastState.getState();
  return shown?.text1 ?? shown?.text2;
};

describe('a guest', () => {
  test('gets a cart, and is asked for a first address', async () => {
    open();
    expect(await screen.findByText(/ninguna dirección/)).toBeTruthy();
    const { orderFormId } = useCartStore.getState();
    expect(orderFormId).toBeTruthy();
    // The state machine keeps the cart's id as a query parameter, the store keeps the bare id.
    // Both have to mean the same cart.
    expect(mockApp.state('geoManager').context.idCart).toBe(`__ofid=${orderFormId}`);
  });

  test('whose phone remembers no address form is asked for an address too', async () => {
    // Removed before the first render, since the screen is to start without it.
    delete mockApp.state('geoManager').context.addAddressForm;
    open();
    expect(await screen.findByText(/ninguna dirección/)).toBeTruthy();
  });

  test('gets another one when the platform has lost it', async () => {
    useCartStore.getState().saveOrderFormId('lost');
    // The lost id is put in both places that hold it, or the screen could start from two different
    // carts.
    mockApp.send('geoManager', 'SET-CART-ID', { idCart: '__ofid=lost' });
    open();
    expect(await screen.findByText(/ninguna dirección/)).toBeTruthy();
    expect(useCartStore.getState().orderFormId).not.toBe('lost');
  });

  test('sees the addresses of the cart, without a way to delete them', async () => {
    const orderFormId = await mockApp.fillCart('1');
    useCartStore.getState().saveOrderFormId(orderFormId);
    mockApp.send('geoManager', 'SET-CART-ID', { idCart: `__ofid=${orderFormId}` });
    // Written into the cart directly. A guest has no profile from which it could come.
    await selectedAddresses(orderFormId, [{ ...home, addressId: 'Casa', isDisposable: false }]);
    open();
    expect(await screen.findByText('Casa')).toBeTruthy();
    expect(screen.getByLabelText('Editar Casa')).toBeTruthy();
    expect(screen.queryByLabelText('Eliminar Casa')).toBeNull();
  });
});

test('a read that fails is no empty book, and can be repeated', async () => {
  await signIn();
  await fail('profile', 'error');
  open();
  const retry = await screen.findByText('Volver a intentar');
  // A failed read must not look like an empty book, or a customer would enter addresses again that
  // they already have.
  expect(screen.queryByText(/ninguna dirección/)).toBeNull();
  // Has to come before the press, as the repeated read would otherwise fail too.
  await shop.control('DELETE', 'faults');
  fireEvent.press(retry);
  await waitFor(() => expect(labels()).toEqual(['Casa', 'Oficina']));
});

test('who sees none but the addresses of the cart knows that there are others, and can load them', async () => {
  await signIn();
  const orderFormId = await mockApp.fillCart('1');
  useCartStore.getState().saveOrderFormId(orderFormId);
  await selectedAddresses(orderFormId, [{ ...home, addressId: 'Casa', isDisposable: false }]);
  await fail('profile', 'error');
  open();
  await screen.findByText('No pudimos cargar todas tus direcciones.');
  // The profile can't be read, so "Casa" comes from the cart and "Oficina" is absent.
  expect(labels()).toEqual(['Casa']);

  await fail('orderForm', 'error');
  fireEvent.press(screen.getByText('Volver a intentar'));
  // The names are the same before and after this attempt, so they can't show that it is over. The
  // end of the loading can.
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect(labels()).toEqual(['Casa']);

  await shop.control('DELETE', 'faults');
  fireEvent.press(screen.getByText('Volver a intentar'));
  // "Casa" is in the cart and in the profile, yet it is listed once.
  await waitFor(() => expect(labels()).toEqual(['Casa', 'Oficina']));
  expect(screen.queryByText('Volver a intentar')).toBeNull();
});

test.each([
  ['can be renewed saves it', true, 'Tu dirección principal se cambió correctamente'],
  ['can’t be renewed is told to sign in', false, endOfSession],
])('who changes an address when their sign-in has run out and %s', async (_, canRenew, words) => {
  await signIn();
  open();
  fireEvent.press(await screen.findByLabelText('Editar Oficina'));
  fireEvent.changeText(screen.getAllByLabelText('Información adicional').at(-1)!, 'Apto 301');
  // Fresh tokens are stored before the cookies are spoilt, so that the save finds something to
  // renew the sign-in with. In the other case there are none.
  if (canRenew) await tokenStore.write(await shop.control('POST', 'tokens', luz));
  await endSignIn();
  fireEvent.press(screen.getByLabelText('Guardar cambios'));
  await waitFor(() => expect(notice()).toBe(words));
  // A sign-in that can't be renewed also ends in the state machine, not just in the words of the
  // toast.
  expect(mockApp.state('authentication').value === 'authorized').toBe(canRenew);
});

test('known addresses stay when neither a change nor the next read gets through', async () => {
  await signIn();
  open();
  const other = await screen.findByText('Oficina');
  await fail('profile', 'drop');
  // With the cart's requests dropped as well, neither source can answer the read that follows the
  // failed change.
  await fail('orderForm', 'drop');
  fireEvent.press(other);
  await waitFor(() => expect(notice()).toMatch(/^No pudimos cambiar tu dirección/));
  // The list looks right at once, so an immediate check would prove nothing. The wait gives the
  // next read time to fail and to empty the list, if it did.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(labels()).toEqual(['Casa', 'Oficina']);
});

test('a chosen address is where orders go, and the screen is left', async () => {
  await signIn();
  open();
  fireEvent.press(await screen.findByText('Oficina'));
  fireEvent.press(await screen.findByText('¡Entendido!'));
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
  // The machine keeps the street of the chosen address here, not its name.
  expect(mockApp.state('geoManager').context.selectedAddress).toBe(office.street);
  await waitFor(() => expect(screen.getAllByText('Principal para domicilios')).toHaveLength(1));
  expect(screen.getByLabelText('Eliminar Oficina')).toBeDisabled();
  expect(screen.getByLabelText('Eliminar Casa')).toBeEnabled();
});

test('an address that only the profile has changed is not the main one, and can be made that', async () => {
  await signIn();
  open();
  fireEvent.press(await screen.findByText('Oficina'));
  await screen.findByText('Principal para domicilios');
  // Known after "Oficina" was chosen. The request below needs this id to change the address in the
  // profile without the cart hearing of it.
  const { id } = mockApp.state('geoManager').context.addAddressForm;
  await updateAddressFetch(id, { street: 'Calle 93 # 11-13' });
  // Limited, so that the first press fails and the later one on the changed address gets through.
  await fail('shippingData', 'error', 2);
  fireEvent.press(screen.getByText('Casa'));
  // The failure has the book read again.
  const changed = await screen.findByText('Calle 93 # 11-13');
  // "Oficina" is there twice: once from the cart with "Carrera 7 # 8-9", once from the profile
  // with "Calle 93 # 11-13".
  expect(labels()).toEqual(['Casa', 'Oficina', 'Oficina']);
  // `getByLabelText` fails on more than one match, so this also shows that just one of the two can
  // be deleted.
  expect(screen.getByLabelText('Eliminar Oficina')).toBeEnabled();
  fireEvent.press(changed);
  // Once the cart has taken the new street, both sources agree and the two entries become one
  // again.
  await waitFor(() => expect(labels()).toEqual(['Casa', 'Oficina']));
  expect(screen.getByLabelText('Eliminar Oficina')).toBeDisabled();
  expect(mockApp.state('geoManager').context.selectedAddress).toBe('Calle 93 # 11-13');
});

test.each([
  [
    'stands among those of the profile',
    'Carrera 15 # 93-60',
    ['Casa', 'Oficina', 'Finca'],
    'Finca',
  ],
  ['is that of the profile where both are the same', office.street, ['Casa', 'Oficina'], 'Oficina'],
])('an address that was chosen before the sign-in %s', async (_, street, listed, main) => {
  // The name is "Finca" in both cases and only the street varies. With the street of the office it
  // counts as the same address, and the profile's name "Oficina" is shown.
  const chosen = { ...home, addressName: 'Finca', addressId: 'Finca', street, isDisposable: false };
  // Comes before the sign-in, so that the address is in the cart of a guest first.
  await makeDeliveryAddress(chosen);
  await signIn();
  open();
  await waitFor(() => expect(labels()).toEqual(listed));
  expect(screen.getAllByText('Principal para domicilios')).toHaveLength(1);
  // The button's name begins with the label and goes on with the rest of the card, hence a pattern
  // that is bound to the start alone.
  expect(screen.getByRole('button', { name: new RegExp(`^${main}`) })).toBeDisabled();
  expect(screen.getByLabelText(`Editar ${main}`)).toBeTruthy();
  expect(screen.queryByLabelText('Eliminar Finca')).toBeNull();
});

test('on another screen nothing of it is confirmed', async () => {
  await signIn();
  open();
  fireEvent.press(await screen.findByText('Oficina'));
  // Set after the press, while the change is under way: the customer has gone to another screen
  // before it is done.
  mockNavigation.isFocused.mockReturnValue(false);
  await waitFor(() => expect(notice()).toBe('Tu dirección principal se cambió correctamente'));
  // Waits until the book shows the new main address, so that the confirmation would have had its
  // chance to appear.
  await waitFor(() => expect(screen.getAllByText('Principal para domicilios')).toHaveLength(1));
  expect(screen.queryByText('¡Entendido!')).toBeNull();
  // `mockReturnValue` lasts beyond the test, and `beforeEach` clears `goBack` alone.
  mockNavigation.isFocused.mockReturnValue(true);
});

const deleted = 'Tu dirección se ha eliminado correctamente.';
const kept = 'No pudimos eliminar tu dirección. Inténtalo de nuevo.';
// In the second case the address is gone although the app hears no answer, so the customer must be
// told of success. In the third it is still there.
test.each([
  ['goes', undefined, deleted, ['Casa']],
  ['goes, though the answer gets lost', 'lose-answer', deleted, ['Casa']],
  ['stays when the platform refuses', 'refuse', kept, ['Casa', 'Oficina']],
])('an address that is deleted %s', async (_, kind, words, left) => {
  await signIn();
  if (kind) await fail('deleteAddress', kind);
  open();
  fireEvent.press(await screen.findByLabelText('Eliminar Oficina'));
  fireEvent.press(screen.getByText('Si'));
  await waitFor(() => expect(notice()).toBe(words));
  await waitFor(() => expect(labels()).toEqual(left));
  // The question closes whether the deletion went through or not.
  expect(screen.queryByText('Si')).toBeNull();
});

test('who can delete none because their sign-in has run out is told so', async () => {
  await signIn();
  open();
  fireEvent.press(await screen.findByLabelText('Eliminar Oficina'));
  // The question is already open at this point, so it is the deletion itself that meets the ended
  // sign-in.
  await endSignIn();
  fireEvent.press(screen.getByText('Si'));
  await waitFor(() => expect(notice()).toBe(endOfSession));
});

test('the close button leads from a list of the form to the form, and then away', async () => {
  // Sent before the screen is opened, so the form is there from the first render.
  mockApp.send('geoManager', 'ADD-NEW-ADDRESS');
  open();
  await screen.findByText(/ninguna dirección/);
  // Looks for the buttons anew at each press and takes the last one, as the sheet's content has
  // changed in between.
  const close = () => fireEvent.press(screen.getAllByLabelText('Cerrar').at(-1)!);
  fireEvent.press(screen.getByLabelText(/^Departamento/));
  expect(screen.getByPlaceholderText('Busca tu departamento')).toBeTruthy();
  close();
  expect(screen.getByText('Añadir una dirección')).toBeTruthy();
  close();
  expect(mockApp.state('geoManager').context.selectedView).toBe('domicile');
  // The mocked `useCommons` tells React of no change, so a new render is what makes the screen
  // read the view again.
  screen.rerender(book());
  expect(screen.queryByText('Añadir una dirección')).toBeNull();
});
