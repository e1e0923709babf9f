import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openPhones } from './openPhones';
import { type Phone, travel } from './Phone';
import { goBack, openLink, openSignedIn, press, see } from './shopper';
import { everyView } from './views';

const rice = /^Arroz integral/;

/**
 * What customers do again and again while the app stays open for days leaves nothing behind. Each trip ends where it
 * began.
 */
const trips: Record<string, (phone: Phone) => Promise<void>> = {
  async 'short looks at the home where connections open late'(phone) {
    phone.wayOf = ({ url }) => (url.startsWith('ws') ? 2000 : travel);
    for (let look = 1; look <= 3; look++) {
      await press(phone, /^Carrito/);
      await goBack(phone);
    }
    await phone.pass(5000);
    assert.equal(phone.network.connections, 1);
  },
  async 'to a product and back'(phone) {
    await press(phone, rice);
    await see(phone, 'Descripción');
    await goBack(phone);
    await see(phone, /^Estás ubicado/);
  },
  async 'to a product of the express store, and back by the bar'(phone) {
    await press(phone, /^Supermercado/);
    await press(phone, /^Entrega 15min/);
    await see(phone, 'Descripción');
    await goBack(phone);
    await press(phone, /^Norvanta/);
    await see(phone, rice);
  },
  async 'from product to product, and back past the oldest'(phone) {
    await press(phone, rice);
    for (let next = 1; next <= 11; next++) {
      await openLink(phone, `/product/tetera-esmaltada-2-litros-ollaria/p/quantity:${next}`);
      await see(phone, 'Descripción');
    }
    for (let back = 1; back <= 10; back++) await goBack(phone);
    await see(phone, /^Estás ubicado/);
  },
};

const phones = openPhones('android');

for (const [name, take] of Object.entries(trips)) {
  test(name, async () => {
    const phone = await openSignedIn(phones);
    /** Takes the trip twice, and counts what there is once everything has come to rest. */
    const takeTwice = async () => {
      await take(phone);
      await take(phone);
      await phone.pass(5000);
      const views = everyView(phone.roots).length;
      return { views, listeners: phone.system.countListeners() };
    };
    const before = await takeTwice();
    const after = await takeTwice();
    const change = `${JSON.stringify(before)} has become ${JSON.stringify(after)}`;
    assert.ok(after.views < before.views * 1.1, change);
    assert.ok(after.listeners <= before.listeners, change);
  });
}
