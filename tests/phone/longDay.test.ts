import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openPhones } from './openPhones';
import { type Phone, travel } from './Phone';
import { customer, goBack, press, see, signIn } from './shopper';
import { everyView } from './views';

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
    await press(phone, /^Arroz integral/);
    await see(phone, 'Descripción');
    await goBack(phone);
    await see(phone, /^Estás ubicado/);
  },
};

const phones = openPhones('android');

for (const [name, take] of Object.entries(trips)) {
  test(name, async () => {
    await phones.control('POST', 'customers', customer);
    const phone = phones.open();
    await signIn(phone);
    /** What there is once everything has come to rest. */
    const takeTwice = async () => {
      await take(phone);
      await take(phone);
      await phone.pass(5000);
      return [...everyView(phone.roots)].length;
    };
    const before = await takeTwice();
    const after = await takeTwice();
    assert.ok(after < before * 1.1, `${before} views have become ${after}`);
  });
}
