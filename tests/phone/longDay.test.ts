import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openPhones } from './openPhones';
import type { Phone } from './Phone';
import { customer, goBack, openLink, press, see, signIn } from './shopper';
import { everyView } from './views';

/**
 * What customers do again and again while the app stays open for days leaves nothing behind. Each trip ends where it
 * began.
 */
const trips: Record<string, (phone: Phone) => Promise<void>> = {
  async 'to a product and back'(phone) {
    await press(phone, /^Arroz integral/);
    await see(phone, 'Descripción');
    await goBack(phone);
    await see(phone, /^Estás ubicado/);
  },
  async 'from product to product, and back past the oldest'(phone) {
    await press(phone, /^Arroz integral/);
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
