/*
 * Runs journeys on an iPhone and checks what it announces aloud, which the phone records among its
 * notes with "said " in front. Each test acts as a customer would, then takes the announcements
 * through one helper and compares them. Because that helper empties the notes, a call in
 * mid-journey discards what was said so far.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openPhones } from './openPhones';
import type { Phone } from './Phone';
import { fill, hear, openHome, openLink, openSignedIn, press } from './shopper';

const phones = openPhones('ios');

/** What the phone has said by itself since it was asked the last time. */
async function said(phone: Phone): Promise<string[]> {
  await phone.pass(3000);
  // Takes out notes of other kinds too, so they are lost to later readers. "said Hola" gives
  // "Hola", and "opened settings" gives nothing.
  const notes = phone.notes.splice(0);
  return notes.flatMap((note) => (note.startsWith('said ') ? [note.slice(5)] : []));
}

test('an empty form says nothing of what it lacks', async () => {
  const phone = phones.open();
  await openHome(phone);
  await openLink(phone, '/geo/address');
  await press(phone, 'Agregar dirección');
  assert.deepEqual(await said(phone), []);
});

test("nothing is said after Nua's answer, which is still being read", async () => {
  const phone = await openSignedIn(phones);
  await press(phone, /^Hablar con Nua/);
  await hear(phone, 'Busco un regalo');
  await said(phone);
  await fill(phone, /^Escribe/, 'Quiero hacer un desayuno');
  await press(phone, /^Enviar/);
  await hear(phone, /^¡Qué rico!/);
  assert.match((await said(phone)).at(-1)!, /^¡Qué rico!/);
});

test('who chooses a colour that is not made hears so, and no quantity', async () => {
  const phone = phones.open(undefined, '/product/chaqueta-impermeable-para-mujer-lunatela/p');
  await press(phone, 'Verde');
  assert.deepEqual(await said(phone), ['No tenemos esta combinación. Elige otra.']);
});
