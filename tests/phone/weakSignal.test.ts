import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openPhones } from './openPhones';
import { type Phone, travel } from './Phone';
import { fill, goBack, openLink, openSignedIn, press, see } from './shopper';

interface Thing {
  /** The answer that it waits for. */
  answer: RegExp;
  open(phone: Phone): Promise<unknown>;
}

const things: Record<string, Thing> = {
  'a list': {
    answer: /productSearch\(/,
    async open(phone) {
      await press(phone, 'Supermercado');
      await see(phone, /^Mostrando \d+ productos/);
    },
  },
  "a product's page": {
    answer: /product\(/,
    async open(phone) {
      await press(phone, /^Arroz integral/);
      await see(phone, 'Especificaciones');
    },
  },
  suggestions: {
    answer: /productSuggestions\(/,
    async open(phone) {
      await press(phone, 'Encuentra todo lo que necesitas');
      await fill(phone, 'Buscar productos', 'arroz');
      await see(phone, 'Productos relacionados');
    },
  },
  'the orders': {
    answer: /userservice\/orders/,
    async open(phone) {
      await press(phone, 'Mis pedidos');
      await see(phone, /^Seguir pedido/);
    },
  },
};

const phones = openPhones('android');

for (const [name, { answer, open }] of Object.entries(things)) {
  test(`an answer that never comes holds up ${name} for a few seconds`, async () => {
    const phone = await openSignedIn(phones);
    await phone.pass(3000);

    let times = 0;
    phone.wayOf = (call) =>
      answer.test(JSON.stringify(call)) && ++times === 1 ? 'silent' : travel;
    const begin = phone.clock.now;
    await open(phone);
    assert.equal(times, 2);
    const seconds = (phone.clock.now - begin) / 1000;
    assert.ok(seconds < 6, `It took ${seconds} seconds`);
  });
}

test('a change of stores that comes late takes nobody away from what they have opened meanwhile', async () => {
  const phone = await openSignedIn(phones);
  phone.wayOf = () => 1000;
  await press(phone, /^Vrumo/);
  await openLink(phone, '/product/arepa-antioquena-redonda-fogonela-x-10-un/p');
  await see(phone, 'Entrega en');
  await phone.pass(5000);
  await see(phone, 'Descripción');
  await goBack(phone);
  await see(phone, /^Todo lo que necesitas en/);
});
