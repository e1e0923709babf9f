/*
 * Walks four shopping journeys through the app in a browser under three network conditions, twelve
 * tests from two tables. A journey names the request that matters most to it; a condition turns
 * that name into faults, which are posted to the shop before the walk starts. The walks compare
 * what the page shows with what the store's order form holds, so a cart that looks right on the
 * phone alone doesn't pass. The journeys of one condition share one shop and run in turn.
 */
import assert from 'node:assert/strict';
import { describe, test } from 'node:test';

import { eventually } from './eventually';
import { openShop } from './shop';
import {
  awaitInvitation,
  button,
  cardSays,
  confirm,
  enterAddress,
  enterExpress,
  enterStreet,
  farm,
  home,
  onCard,
  openHome,
  orderForm,
  press,
  see,
  type Shop,
  signIn,
  stored,
  storeHas,
  unheard,
} from './shopper';
import { hear } from './watchPage';

interface Journey {
  /** The request whose lost answer does the most harm on this journey. */
  dearest: string;
  /**
   * Rejects as soon as a step or an assertion fails. It opens its own page, after the faults are
   * in place.
   */
  walk: (shop: Shop) => Promise<void>;
}

/**
 * The keys become the names of the tests.
 */
const journeys: Record<string, Journey> = {
  'a guest says where they live, and fills a cart': {
    dearest: 'addToCart',
    // The first press of the button adds nothing yet: a guest without an address is led to the
    // form, so the rice is added again after the confirmation.
    async walk(shop) {
      const page = await openHome(shop);
      await onCard(page, 'add', 'Arroz').click();
      await see(page, /Aún no has guardado/);
      await enterAddress(page);
      await confirm(page);

      await unheard(page, async () => {
        await onCard(page, 'add', 'Arroz').click();
        await button(page, 'Carrito, 1 unidad').waitFor();
        await onCard(page, 'more', 'Arroz').click();
        await onCard(page, 'add', 'Arepa').click();
        await button(page, 'Carrito, 3 unidades').waitFor();
      });
      await see(page, '$ 11.390');

      // Two of rice and one arepa make the 3 units on the cart's button.
      await storeHas(page, { Arroz: 2, Arepa: 1 });
      const { shippingData } = await orderForm(page);
      assert.equal(shippingData.address.postalCode, '05001');

      // The same checks after a reload show that the cart survives the loss of the page's memory.
      await page.reload();
      await button(page, 'Carrito, 3 unidades').waitFor();
      await see(page, '$ 11.390');
      await storeHas(page, { Arroz: 2, Arepa: 1 });
    },
  },

  'however fast one taps, and whatever is left, the card shows the truth': {
    dearest: 'updateItems',
    async walk(shop) {
      const small = 'Televisor LED 32';
      const large = 'Televisor LED 43';

      const page = await shop.open('/plp-search/?term=televisor');
      await onCard(page, 'add', small).click();
      await enterAddress(page);
      await confirm(page);
      // Where the right end of the button was, more of the product can be had at once.
      const { x, y, width, height } = (await onCard(page, 'add', small).boundingBox())!;
      // Raw taps on a fixed spot don't wait for an element to be ready, as click() does, so they
      // come as fast as a finger's. The box is measured before the first tap, which changes the
      // button. Five taps ask for more than the 2 units allowed.
      for (let tap = 0; tap < 5; tap++) {
        await page.touchscreen.tap(x + width - 8, y + height / 2);
      }
      await hear(page, 'No puedes agregar más de 2 unidades de este producto');
      await cardSays(page, small, 2);
      // Each television brings a warranty along, so 2 sets make 2 units of Garantía.
      await storeHas(page, { [small]: 2, Garantía: 2 });

      await onCard(page, 'add', large).click();
      // The line may reach the phone's storage a moment after the click, hence the repeated look.
      // Its id is needed to set the stock.
      const line = await eventually(async () => {
        const { items } = (await stored(page, 'cart-storage')).state;
        const found = items.find(({ name }: any) => name.startsWith(large));
        assert.ok(found, 'the phone stores no such line');
        return found;
      });
      // The stock falls to 1 when one unit is in the cart already, so the next one has to be
      // refused.
      await shop.control('PUT', `stock/${line.id}`, { stock: 1 });
      await onCard(page, 'more', large).click();
      await hear(page, 'Número de unidades no disponibles');
      await cardSays(page, large, 1);

      // Two steps down from 2 units leave none, and the card must offer its first button again.
      for (let tap = 0; tap < 2; tap++) await onCard(page, 'fewer', small).click();
      await onCard(page, 'add', small).waitFor();
      await storeHas(page, { [large]: 1, Garantía: 1 });

      // On a product's page the button lies where cards are on the list.
      const card = page.getByText(new RegExp(`^${small}`)).first();
      // With the name at the bottom edge of the screen, 4 pixels below its top is still on the
      // list, near the foot.
      await card.evaluate((name) => name.scrollIntoView({ block: 'end' }));
      const foot = (await card.boundingBox())!.y + 4;
      await page.touchscreen.tap(270, foot);
      await page.waitForTimeout(100);
      await page.touchscreen.tap(270, foot);
      await see(page, 'Descripción');
      await button(page, /^Quitar una unidad de Televisor OLED/).waitFor();
      const cart = page.getByRole('button', { name: /^Carrito/ }).last();
      // One large set and its warranty are the 2 units. Had the second tap reached a button that
      // adds, there would be more.
      assert.equal(await cart.getAttribute('aria-label'), 'Carrito, 2 unidades');
    },
  },

  'a customer chooses, changes and deletes addresses, and the cart follows': {
    dearest: 'deleteAddress',
    async walk(shop) {
      const ana = { email: 'ana@example.co', password: 'Mango-42' };
      const bogota = { city: 'Bogotá, D.C.', state: 'Bogotá, D.C.' };
      const addresses = [
        { addressName: 'Casa', street: 'Calle 5 # 10-20', ...bogota },
        { addressName: 'Oficina', street: 'Carrera 7 # 8-9', ...bogota },
      ];
      await shop.control('POST', 'customers', { ...ana, addresses });
      const page = await signIn(shop, ana.email, ana.password);
      const openBook = () => page.goto(`${shop.url()}/geo/address`);
      // Asks the store anew at each call, so the assertions don't depend on what the page shows.
      const street = async () => (await orderForm(page)).shippingData.address.street;

      await openBook();
      assert.equal(await street(), 'Calle 5 # 10-20');
      // The s flag lets the dot match line breaks too, between the name of the address and its
      // state.
      await button(page, /Casa.*Principal para domicilios/s).waitFor();
      await press(page, /Oficina.*Establecer como principal/s);
      await confirm(page);
      assert.equal(await street(), 'Carrera 7 # 8-9');

      await openBook();
      await press(page, 'Editar Oficina');
      await enterStreet(page, 'Carrera 11 # 93-40');
      await confirm(page);
      assert.equal(await street(), 'Carrera 11 # 93-40');

      await openBook();
      await see(page, 'Carrera 11 # 93-40');
      await press(page, 'Eliminar Casa');
      await press(page, 'Si');
      await hear(page, 'Tu dirección se ha eliminado correctamente.');
      // The entry has to be gone from the page before the last check, which shows that deleting
      // one address leaves the cart with the other.
      await button(page, 'Eliminar Casa').waitFor({ state: 'detached' });
      assert.equal(await street(), 'Carrera 11 # 93-40');
    },
  },

  'an address that nobody finds or delivers to changes nothing': {
    dearest: 'shippingData',
    async walk(shop) {
      const page = await shop.open('/geo/address');
      await enterAddress(page, { ...home, street: 'Calle de la Feria' });
      await hear(
        page,
        'No encontramos esta dirección en Medellín. Revísala o inténtalo más tarde.',
      );
      // The fault is limited to two requests, and the walk relies on that: it saves again further
      // down without clearing the faults.
      await shop.control('POST', 'faults', { match: 'v1 address', kind: 'error', times: 2 });
      await enterStreet(page, home.street);
      await hear(page, 'No pudimos cambiar tu dirección. Inténtalo de nuevo.');
      // After a failed change neither the store nor the phone may hold an address.
      assert.equal((await orderForm(page)).shippingData, null);
      assert.equal(await stored(page, 'address-storage'), null);

      // The form has kept what was typed, so saving again is enough.
      await press(page, 'Guardar cambios');
      await confirm(page);
      await awaitInvitation(page);

      // The express store doesn't deliver to this address, but the main store does.
      await enterExpress(page);
      await page.goto(`${shop.url()}/geo/address`);
      await enterAddress(page, farm);
      await see(page, 'Lo sentimos, no tenemos cobertura para ti');
      // The refused address must not replace the one that the cart had.
      assert.equal((await orderForm(page)).shippingData.address.addressName, 'Casa');
      await press(page, 'Probar con otra dirección');
      const street = page.getByRole('textbox', { name: 'Dirección' });
      assert.equal(await street.inputValue(), farm.street);
    },
  },
};

/**
 * Each entry makes the list of faults for a journey's dearest request. For addToCart the last one
 * gives a single fault that loses one answer to it; the first two ignore the name.
 */
const conditions: Record<string, (dearest: string) => object[]> = {
  'on a good day': () => [],
  'on a slow network': () => ['/api/', '/_v/'].map((match) => ({ match, kind: 'delay', ms: 300 })),
  'when the dearest answer gets lost': (match) => [{ match, kind: 'lose-answer', times: 1 }],
};

// Conditions may run side by side because each opens a shop of its own. Within one, walks must not
// overlap, since they would meet each other's faults and stock.
describe('shopping', { concurrency: true }, () => {
  for (const [condition, faultsFor] of Object.entries(conditions)) {
    describe(condition, { concurrency: false }, () => {
      const shop = openShop();
      for (const [name, { dearest, walk }] of Object.entries(journeys)) {
        test(name, async () => {
          // Posted one after another and awaited, so that the faults hold from the first request
          // of the walk.
          for (const fault of faultsFor(dearest)) await shop.control('POST', 'faults', fault);
          await walk(shop);
        });
      }
    });
  }
});
