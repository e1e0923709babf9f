import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openPhones } from './openPhones';
import { isAcross } from './screen';
import {
  enterAddress,
  fill,
  goBack,
  openHome,
  openLink,
  openSignedIn,
  press,
  see,
} from './shopper';
import { textOf } from './texts';
import { isText, outwards } from './views';

/** A cheap phone whose owner wants letters twice as large. A press fails where a finger can't get to it. */
const phones = openPhones('android', { width: 360, height: 640, letters: 2 });

test('a guest gets to the goods in their cart, whatever is said below them, and to the checkout', async () => {
  const phone = phones.open();
  await openHome(phone);
  await openLink(phone, '/geo/address');
  await enterAddress(phone);
  for (const term of ['arroz', 'ron']) {
    await openLink(phone, `/plp-search/?term=${term}`);
    await press(phone, 'Para y Compara');
    await press(phone, 'Aceptar');
    await press(phone, new RegExp(`^Agregar ${term}`, 'i'));
    await phone.pass(3000);
  }
  await openLink(phone, '/cart/customer');
  await press(phone, /^Agregar una unidad de Arroz/);
  await press(phone, 'Ir a pagar');
  await press(phone, 'Cancelar');

  const { items } = JSON.parse(phone.system.storage.get('cart-storage')!).state;
  const rum = items.find(({ name }: { name: string }) => name.startsWith('Ron'));
  await phones.control('PUT', `stock/${rum.id}`, { stock: 0 });
  await openLink(phone, '/home');
  await openLink(phone, '/cart/customer');
  await see(phone, /^Lo sentimos/);
  await goBack(phone);
  await see(phone, /^Quita los productos no disponibles/);
  await press(phone, /^Quitar Ron/);

  await press(phone, 'Ir a pagar');
  await fill(phone, 'Correo eléctronico', 'nuevo@example.co');
  await press(phone, 'Continuar');
  await press(phone, 'Continuar al pago');
});

test('a member gets past what opens over their home', async () => {
  const phone = await openSignedIn(phones);
  await openLink(phone, '/plp-search/?term=arroz');
  await press(phone, /^Agregar Arroz/);
  await openLink(phone, '/home');
  await press(phone, /^vrumo/i);
  await press(phone, /^Permanecer/);
});

test('who is to prove their identity can put that off while the keyboard is open', async () => {
  const phone = await openSignedIn(phones);
  await openLink(phone, '/my-account/customer');
  await press(phone, /^Pulsa aqui/);
  await press(phone, 'Número de documento');
  await phone.pass(400);
  await press(phone, 'Cerrar');
  await see(phone, 'Guardar cambios');
});

test('no text reaches beyond the edge of the screen, such as what an order costs', async () => {
  const phone = await openSignedIn(phones);
  const paths = ['/order-placed/1400000500004', '/orders/1400000500004-01', '/puntos_cirel'];
  for (const path of [...paths, '/my-account/customer']) {
    await openLink(phone, path);
    await phone.pass(1000);
    const cut = phone.shown.filter((view) => {
      const [, , width, , left] = phone.boxOf(view);
      return isText(view) && left + width > 361 && ![...outwards(view)].some(isAcross);
    });
    assert.deepEqual(cut.map(textOf), [], path);
  }
});
