/*
 * Checks what customers find when the app opens on a phone with data in an older shape. Each test
 * first uses the app as it is, lets time pass, and then has `turnBack` rewrite the phone's
 * storage, secrets and cookies in place. `phones.open(before)` then starts from that phone, and
 * the rest of the test looks at what the app makes of it. The order matters: whatever is to be
 * carried over must be on the phone before `turnBack`, and further damage is done after it.
 */
import assert from 'node:assert/strict';
import { describe, test } from 'node:test';

import { openPhones } from './openPhones';
import type { Phone } from './Phone';
import { enterAddress, openHome, openSignedIn, press, see, seeWebPage, turn } from './shopper';

/** What an earlier version of the app keeps in plain storage, among other things that no longer count. */
const records =
  /-xstate$|^(cart|cms-config|address|order-address-backup)-storage$|^vtexSegment$|^HAS_LAUNCHED$/;

/**
 * Leaves on a phone what a version of the app would have there that had no cookie jar, and wrote secrets as they are. Who
 * has signed out there has left their tokens.
 */
function turnBack({ system, model }: Phone, leftTokens?: Record<string, string>) {
  const { storage, secrets, webCookies, clientCookies } = system;
  // Read before the web cookies are cleared on iOS, where it would otherwise be lost.
  const session = { name: 'vtex_session', value: webCookies.get('vtex_session') };
  // The client gets a copy of each web cookie. On Android both places then hold them, on iOS only
  // the client's does.
  for (const [name, value] of webCookies) clientCookies.set(name, value);
  if (model.name === 'ios') webCookies.clear();

  // A Map may lose entries while its keys are gone through, without any being skipped.
  for (const key of storage.keys()) if (!records.test(key)) storage.delete(key);
  // Fails at once if there is no cart record, so a test must have let the app write one. Of its
  // state only the goods and the form's id are kept.
  const { items, orderFormId } = JSON.parse(storage.get('cart-storage')!).state;
  storage.set('cart-storage', JSON.stringify({ state: { items, orderFormId }, version: 0 }));
  // Written after the sweep above, which would delete it: `records` spares `vtexSegment`, not this
  // key.
  storage.set('vtexSession', JSON.stringify(session));

  const tokens = ['accessToken', 'refreshToken'].flatMap((name) => {
    // A token that was passed in wins over the phone's own. The stored ones lose their first
    // character, so `xabc` becomes `abc`. A token found in neither place is left out.
    const token = leftTokens?.[name] ?? secrets.get(name)?.slice(1);
    return token ? [[name, token] as const] : [];
  });
  // Comes after the tokens have been read. Any other secret is gone afterwards.
  secrets.clear();
  for (const [name, token] of tokens) secrets.set(name, token);
}

/** What that version forgot when its customer signed out. The cart stayed, though the address machine lost its id. */
function signOutThere({ system: { storage, clientCookies } }: Phone) {
  const context = { idCart: null, selectedAddress: null, addAddressForm: {}, addressList: [] };
  storage.set('geoManager-xstate', JSON.stringify([{ value: 'default', context }, null]));
  storage.delete('authentication-xstate');
  // The tokens among the secrets stay, and so do Android's web cookies, which `turnBack` clears
  // only on iOS.
  clientCookies.clear();
}

for (const system of ['android', 'ios'] as const) {
  describe(`the day of the update on ${system}`, () => {
    const phones = openPhones(system);
    /** Cookies last for a day. */
    const letSignInsEnd = async (phone: Phone) => {
      // Removes the sign-ins on the server's side while the phone keeps what it has. The app then
      // spends a minute in the background and has to cope when it returns.
      await phones.control('DELETE', 'sign-ins');
      await turn(phone, 'background');
      await phone.pass(60_000);
      await turn(phone, 'active');
    };

    test('a customer stays signed in, with their cart, and pays', async () => {
      const before = await openSignedIn(phones);
      await press(before, /^Agregar Arroz integral/);
      await see(before, /^Carrito, 1/);
      await before.pass(5000);
      turnBack(before);

      const phone = phones.open(before);
      await see(phone, /^Carrito, 1/);
      await phone.pass(5000);
      // Placed between opening the app and paying, so that the way to the payment page has to work
      // without the old sign-in.
      await letSignInsEnd(phone);
      await press(phone, /^Carrito, 1/);
      await press(phone, 'Ir a pagar');
      await press(phone, /^Ir a pagar|^Continuar/);
      await seeWebPage(phone);
      // `turnBack` wrote this record, so its absence shows that the app has cleared it away.
      assert.equal(phone.system.storage.get('vtexSession'), undefined);
    });

    test('a customer never becomes the one whose tokens are still on the phone', async () => {
      const earlier = { email: 'eva@example.co' };
      // The other customer must exist before tokens can be asked for in their name below.
      await phones.control('POST', 'customers', earlier);
      const before = await openSignedIn(phones);
      await before.pass(5000);
      // The phone now holds the cookies of one customer and the tokens of another.
      turnBack(before, await phones.control('POST', 'tokens', earlier));

      const phone = phones.open(before);
      await see(phone, /^Carrito/);
      await phone.pass(5000);
      await letSignInsEnd(phone);
      // Once the cookies no longer help, the app must report the end of the session instead of
      // going on with the other customer's tokens.
      await see(phone, /^Tu sesión ha expirado/);
    });

    test('nobody buys with the cart and the address of a customer who has signed out', async () => {
      const before = await openSignedIn(phones);
      await before.pass(5000);
      turnBack(before);
      // Has to follow `turnBack`, which would otherwise fill the client's cookies again from the
      // web's.
      signOutThere(before);

      const phone = phones.open(before);
      await openHome(phone);
      // Being asked for the method again shows that the earlier choice and address aren't used.
      await see(phone, /^Selecciona tu método/);
    });

    for (const [more, lost] of [
      ['', ''],
      [', though the phone has lost which one that is', 'vtex_segment'],
    ] as const) {
      test(`a guest finds the goods and prices of their store${more}`, async () => {
        const before = phones.open();
        await openHome(before);
        await press(before, /^Selecciona tu método/);
        await enterAddress(before);
        await see(before, /^¿Quieres recomendaciones/);
        await press(before, /^Cerrar/);
        await press(before, /^Vrumo/);
        // The first dot stands for whichever single character separates the sign from the number,
        // such as a space that doesn't break. The second is a real dot.
        const price = /^\$.2\.990$/;
        await see(before, price);
        await before.pass(5000);
        turnBack(before);
        // Only the cookie goes. The `vtexSegment` record stays in storage, because `records`
        // spares it.
        before.system.clientCookies.delete(lost);

        const phone = phones.open(before);
        await press(phone, 'Iniciar sesión más tarde');
        // The same pattern as before the update, now for a guest who hasn't entered an address
        // again.
        await see(phone, price);
        await press(phone, /^Agregar Papel higiénico/);
        await press(phone, /^Carrito, 1/);
        await see(phone, 'Ir a pagar');
      });
    }
  });
}
