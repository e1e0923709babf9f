import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { RouteTree } from '@/framework/documents';

import { entriesOf } from '../content/entriesOf';
import { importContent } from '../journeys/importContent';
import { testTwice } from '../journeys/testTwice';

import { knownStore } from './Network';
import { openPhones } from './openPhones';
import { type Phone, travel } from './Phone';
import { expect, find, hasContent, reach, routesOf, says } from './screen';
import {
  customer,
  enterAddress,
  eventually,
  fill,
  goBack,
  hear,
  lookFor,
  openHome,
  openLink,
  openSignedIn,
  press,
  pressTwice,
  see,
  seeWebPage,
  signIn,
  turn,
  typeOnPage,
} from './shopper';
import type { SystemName } from './system/types';
import { everyView, isPicture, isScroll, isWebPage, outwards, pile } from './views';

const rice = /^Arroz integral/;

const seeRoute = (phone: Phone, route: string) =>
  eventually(phone, () => {
    const routes = routesOf(phone);
    // Without a message Node would look for one in this file, which can take it minutes.
    assert.ok(routes.includes(route), `The screen is ${routes}`);
  });

/** Screens that lead on by themselves: the start, and the checkout of an empty cart. */
const passages = ['splash', 'checkout'];

/** Screens that need data from the one before, each with the screen that a link to it opens instead. */
const elsewhere: Record<string, string> = {
  'winners-landing': 'know-more-qp',
  'my-raffles-details': 'my-raffles',
  'my-raffles-winners': 'my-raffles',
  'signin.otp-code-validate': 'signin.with-otp',
  'signup-third-step': 'signup-first-step',
  'signup-fourth-step': 'signup-first-step',
  'recover.password-validate-otp': 'recover.password',
  'recover.password-redefine': 'recover.password',
  'signin.auth-cero-otp-code-validate': 'signin.with-otp-auth-cero',
  'signin-vtex-auth-otp-code-validate': 'signin-vtex-auth-with-otp',
  'signup-auth-cero-third-step': 'signup-auth-cero-first-step',
  'signup-vtex-auth-third-step': 'signup-vtex-auth-step-first',
  'recover-vtex-auth-password-validate-otp': 'recover-vtex-auth-password',
};

/** The links to all screens that are there for somebody, each with the route that it opens. */
function linksOf(routes: RouteTree, isMember: boolean) {
  return entriesOf(routes).flatMap(({ entry, names: [outer = '', ...inner], link }) => {
    const { type, unMountIfIsAuthenticated } = routes.screens[outer]!;
    const isGone = isMember && unMountIfIsAuthenticated;
    if (entry.screens || passages.includes(outer) || isGone) return [];
    const route = type === 'Tab' ? outer : (inner.at(-1) ?? outer);
    return [{ link, route: elsewhere[route] ?? route }];
  });
}

/** What customers do on a phone, from the app's start. Whatever it throws meanwhile fails the test. */
export function walk(system: SystemName) {
  const phones = openPhones(system);

  test('the start and the welcome go on behind the status bar, and the sign stays where it is', async () => {
    const phone = phones.open();
    const { width, height } = phone.model.screen;
    const look = async (ms: number) => {
      await phone.pass(ms);
      const picture = phone.shown.find(isPicture);
      if (picture) assert.deepEqual(phone.boxOf(picture).slice(2), [width, height, 0, 0]);
      return phone.shown.find(({ viewName }) => viewName === 'RNCSafeAreaView');
    };
    assert.equal(await look(10), undefined);
    assert.ok((await look(60))!.props.backgroundColor);
    assert.ok((await look(3000))!.props.backgroundColor);
    assert.ok(find(phone, 'Registrarme'));
  });

  test('a guest finds a product, says where they live and has it in the cart', async () => {
    const phone = phones.open();
    await openHome(phone);
    await press(phone, rice);
    await see(phone, 'Descripción');
    await press(phone, /^Agregar( Arroz integral.*)?$/);
    await enterAddress(phone);
    await see(phone, 'Descripción');
    await lookFor(phone, /^(Otros también vieron|Disfruta lo que mejor)/);
    await press(phone, /^Carrito/);
    await see(phone, 'Ir a pagar');
    await press(phone, rice);
    await see(phone, 'Descripción');
  });

  // An iPhone has wheels instead.
  if (system === 'android') {
    test('who was born long before 1970 finds their day in the calendar', async () => {
      const phone = await openSignedIn(phones);
      await openLink(phone, '/my-account/customer');
      phone.chosenDay = new Date(1955, 2, 14);
      await press(phone, 'Fecha de nacimiento');
      await see(phone, '14/03/1955');
    });
  }

  testTwice(phones, 'a member follows an order, asks Nua and pays', async () => {
    const phone = await openSignedIn(phones);
    await see(phone, /^Pedido #/);

    await press(phone, /^Hablar con Nua/);
    await hear(phone, /^¡Hola! Soy Nua/);
    // Nothing can be asked before she has finished.
    await hear(phone, 'Busco un regalo');
    await fill(phone, /^Escribe/, 'Quiero hacer un desayuno');
    await press(phone, /^Enviar/);
    await hear(phone, /^¡Qué rico!/);
    await goBack(phone);

    await press(phone, 'Mis pedidos');
    await press(phone, 'Seguir pedido');
    await see(phone, 'Detalle del pedido');
    await goBack(phone);

    await press(phone, 'Mis listas');
    await press(phone, /^Ver lista/);
    await press(phone, 'Comprar lista');
    await press(phone, /^Carrito, /);
    await press(phone, 'Ir a pagar');
    await see(phone, /^¿Un último antojo\?/);
    await press(phone, /^Ir a pagar|^Continuar/);
    const page = await seeWebPage(phone);
    const { orderFormId } = JSON.parse(phone.system.storage.get('cart-storage')!).state;
    assert.ok(page.props.newSource.uri.includes(`/checkout/?orderFormId=${orderFormId}`));
    assert.equal(phone.system.webCookies.get('checkout.vtex.com'), `__ofid=${orderFormId}`);

    const isSamePage = () => assert.equal(phone.shown.find(isWebPage)?.tag, page.tag);
    await openLink(phone, '/vrumo');
    await press(phone, 'Permanecer en Norvanta');
    await eventually(phone, isSamePage);

    const lookElsewhere = async () => {
      await openLink(phone, '/product/tetera-esmaltada-2-litros-ollaria/p');
      await see(phone, 'Descripción');
    };
    await lookElsewhere();
    // Anybody can write this link, so it confirms no payment, and the way back leads to the checkout again.
    await openLink(phone, `${knownStore}/checkout/orderPlaced/?og=1`);
    await see(phone, /^No encontramos este pedido/);
    await goBack(phone);
    await see(phone, 'Descripción');
    await goBack(phone);
    // The page to pay on is still the same one: by now it may show a bank.
    await eventually(phone, isSamePage);

    const order = { orderFormId, email: customer.email };
    const { orderId } = await phones.control('POST', 'orders', order);
    await lookElsewhere();
    // Their bank's app leads back by the web store's address.
    const [group] = orderId.split('-');
    await openLink(phone, `${knownStore}/checkout/orderPlaced/?og=${group}`);
    await see(phone, `Código: ${orderId}`);
    if (system === 'ios') {
      await assert.rejects(goBack(phone), /No swipe/);
      await phone.pass(1000);
      assert.ok(phone.notes.includes('said ¡Gracias por comprar en Norvanta!'));
    }
    await press(phone, 'Volver al inicio');
    await see(phone, 'Carrito vacío');
  });

  test('what is open on a screen makes way for a link, and comes back as it was', async () => {
    const phone = await openSignedIn(phones);
    await press(phone, 'Mis listas');
    await press(phone, 'Crea una lista de favoritos');
    const name = /^Nombre/;
    await fill(phone, name, 'Asado del domingo');
    await openLink(phone, '/product/tetera-esmaltada-2-litros-ollaria/p');
    await see(phone, 'Descripción');
    await goBack(phone);
    assert.equal((await see(phone, name)).props.text, 'Asado del domingo');
    await press(phone, 'Crear lista');
    await see(phone, 'Asado del domingo');
  });

  test('what lies deep below other screens comes back as it was, and asks for nothing again', async () => {
    const phone = phones.open();
    await openHome(phone);
    await press(phone, rice);
    await lookFor(phone, /^Otros también vieron/);
    const second = 'Ver imagen 2';
    await press(phone, second);
    for (const slug of [
      'lavadora-semiautomatica-8-kg-hogarix',
      'tetera-esmaltada-2-litros-ollaria',
    ]) {
      await openLink(phone, `/product/${slug}/p`);
      await see(phone, 'Descripción');
      await phone.pass(3000);
    }
    const asked = phone.requestCount;
    await goBack(phone);
    await goBack(phone);
    await phone.pass(3000);
    assert.ok((await see(phone, second)).props.accessibilityState.selected);
    assert.equal(phone.requestCount, asked);
  });

  test('a home deep below others has what is sold at a new address by the time it comes up', async () => {
    const [address] = customer.addresses;
    const office = { street: 'Carrera 7 # 32-16', city: 'Leticia', state: 'Amazonas' };
    const addresses = [address, { addressName: 'Oficina', ...office }];
    const phone = await openSignedIn(phones, { ...customer, addresses });
    await phone.pass(5000);
    await press(phone, rice);
    await openLink(phone, '/tyc');
    await openLink(phone, '/geo/address');
    await press(phone, /^Oficina/);
    await press(phone, '¡Entendido!');
    await phone.pass(5000);

    const asked: number[] = [];
    phone.wayOf = (call) => {
      if (/ProductsByIdentifier\(/.test(JSON.stringify(call))) asked.push(phone.clock.now);
      return travel;
    };
    await goBack(phone);
    const atHome = phone.clock.now;
    await goBack(phone);
    await see(phone, /^Estás ubicado en: Carrera 7/);
    await phone.pass(5000);
    assert.ok(asked.length > 0 && asked.every((time) => time < atHome), `${asked}, ${atHome}`);
  });

  test('who has changed stores for a product comes back to the home there past any number of others', async () => {
    const phone = await openSignedIn(phones);
    await press(phone, /^Supermercado/);
    await press(phone, /^Entrega 15min/);
    await see(phone, 'Descripción');
    for (let next = 1; next <= 11; next++) {
      await openLink(
        phone,
        `/product/arepa-antioquena-redonda-fogonela-x-10-un/p/quantity:${next}`,
      );
    }
    for (let back = 1; back <= 11; back++) {
      assert.deepEqual(routesOf(phone), ['product']);
      await press(phone, 'Volver');
      await phone.pass(400);
    }
    await eventually(phone, () => assert.deepEqual(routesOf(phone), ['vrumo']));
  });

  test('there is one page to pay on, however many screens lie over the last one', async () => {
    const phone = await openCheckout();
    await openLink(phone, '/product/tetera-esmaltada-2-litros-ollaria/p');
    await press(phone, /^Carrito, 1/);
    await press(phone, 'Ir a pagar');
    await press(phone, /^Ir a pagar|^Continuar/);
    await seeWebPage(phone);
    assert.equal(everyView(phone.roots).filter(isWebPage).length, 1);
  });

  /** Fills the cart, and opens the page to pay on. */
  async function openCheckout(): Promise<Phone> {
    const phone = await openSignedIn(phones);
    await press(phone, /^Agregar Arroz integral/);
    await see(phone, /^Carrito, 1/);
    await openLink(phone, '/checkout');
    await seeWebPage(phone);
    return phone;
  }

  test('the page of a bank stays while its customer is in the bank’s app', async () => {
    const phone = await openCheckout();
    const { webPages } = phone;
    const bank = 'https://banco.example/pse/7';
    webPages.follow(await seeWebPage(phone), bank);
    const isAtBank = async () => {
      for (let passed = 0; passed < 3000; passed += 200) {
        await phone.pass(200);
        assert.ok(!find(phone, /^(No pudimos|Error loading page)/), 'The page is covered');
      }
      assert.equal(webPages.address(await seeWebPage(phone)), bank);
    };
    await isAtBank();

    for (const [link, opened] of [
      ['banco://pagar/7', 'banco://pagar/7'],
      ['intent://pagar/8#Intent;scheme=banco;package=co.banco;end', 'banco://pagar/8'],
      ['tel:018000123456', 'tel:018000123456'],
    ] as const) {
      // A busy phone answers later than Android waits.
      for (const delay of [0, 400]) {
        phone.notes.length = 0;
        webPages.delay = delay;
        webPages.follow(await seeWebPage(phone), link);
        await isAtBank();
        const links = phone.notes.filter((note) => note.startsWith('opened '));
        assert.deepEqual(links, [`opened ${opened}`]);
      }
    }

    phone.unknownLinks.add('banco');
    const shop = 'https://tienda.example/banco';
    const instead = `S.browser_fallback_url=${encodeURIComponent(shop)}`;
    const toShop = `intent://pagar/9#Intent;scheme=banco;${instead};end`;
    webPages.delay = 0;
    webPages.follow(await seeWebPage(phone), toShop, false);
    await isAtBank();
    webPages.follow(await seeWebPage(phone), toShop);
    await phone.pass(1000);
    assert.equal(webPages.address(await seeWebPage(phone)), shop);
    webPages.follow(await seeWebPage(phone), bank);
    await isAtBank();

    const appLink = 'https://banco.example/aprobar/7';
    webPages.appLinks.add(appLink);
    webPages.follow(await seeWebPage(phone), appLink);
    if (system === 'android') webPages.follow(await seeWebPage(phone), bank);

    // An iPhone may need the room while the other app still comes up.
    const states = (['inactive', 'background'] as const).slice(system === 'ios' ? 0 : 1);
    const lost = await seeWebPage(phone);
    for (const state of states) {
      await turn(phone, state);
      webPages.end(await seeWebPage(phone));
      await phone.pass(10_000);
    }
    phone.unknownLinks.clear();
    phone.notes.length = 0;
    await turn(phone, 'active');
    const openBank = async () => {
      webPages.follow(await seeWebPage(phone), 'banco://pagar/7');
      await isAtBank();
      return phone.notes.includes('opened banco://pagar/7');
    };
    await phone.pass(1000);
    // The customer has just come from there.
    assert.equal(await openBank(), false);
    assert.equal(await openBank(), true);
    assert.notEqual((await seeWebPage(phone)).tag, lost.tag);
    webPages.end(await seeWebPage(phone));
    await see(phone, /^No pudimos abrir esta página/);
  });

  test('a page on the way to an order is opened again where it was, and says when it can’t be', async () => {
    const phone = await openCheckout();
    const { webPages } = phone;
    const bank = 'https://banco.example/pse/7';
    webPages.follow(await seeWebPage(phone), bank);
    await phone.pass(2000);
    // The way back to the store places the order.
    for (const page of [`${bank}/espera`, `${knownStore}/checkout/gatewayCallback/7/Success`]) {
      webPages.rename(await seeWebPage(phone), page);
      const place = `${page}#aprobar`;
      webPages.follow(await seeWebPage(phone), place);
      await phone.pass(61_000);
      webPages.end(await seeWebPage(phone));
      await phone.pass(1000);
      assert.equal(webPages.address(await seeWebPage(phone)), place);
    }
    webPages.follow(await seeWebPage(phone), bank);
    await phone.pass(61_000);
    webPages.refused.add(bank);
    webPages.end(await seeWebPage(phone));
    await see(phone, /^Vuelve a intentar: si tu pedido/);
  });

  test('the page that a checkout began with opens again once its customer wants it to', async () => {
    const phone = await openCheckout();
    for (const address of ['/checkout/?orderFormId=7#/payment', '/checkout#/payment']) {
      phone.webPages.rename(await seeWebPage(phone), knownStore + address);
      phone.webPages.end(await seeWebPage(phone));
      await see(phone, /^No pudimos abrir esta página/);
      await press(phone, 'Volver a intentar');
    }
    await seeWebPage(phone);
  });

  test('who was at their bank when the phone ended the app is told to look there before they pay again, once', async () => {
    let phone = await openCheckout();
    const lookAtBank = 'Antes de pagar otra vez, revisa en tu banco si ya pagaste.';
    for (const place of ['https://banco.example/pse/7', 'banco://pagar/7', 'a message']) {
      const page = await seeWebPage(phone);
      phone.webPages.rename(page, `${knownStore}/checkout/#/payment`);
      await phone.pass(100);
      // A bank checks cards within a frame, which opens its app too. A message does so without the page.
      if (place !== 'a message') phone.webPages.follow(page, place, place.startsWith('https:'));
      await turn(phone, 'background');
      for (const isTold of [true, false]) {
        phone.close();
        phone = phones.open(phone);
        await press(phone, /^Carrito, 1/);
        await press(phone, 'Ir a pagar');
        await press(phone, /^Ir a pagar|^Continuar/);
        await seeWebPage(phone);
        assert.equal(!!find(phone, lookAtBank), isTold, `${place} ${isTold}`);
      }
    }
  });

  test('an order is confirmed though the page that says so has failed', async () => {
    const phone = await openCheckout();
    const { orderFormId } = JSON.parse(phone.system.storage.get('cart-storage')!).state;
    const order = { orderFormId, email: customer.email };
    const { orderId } = await phones.control('POST', 'orders', order);
    const [group] = orderId.split('-');
    const placed = `${knownStore}/checkout/orderPlaced/?og=${group}`;
    phone.webPages.refused.add(placed);
    phone.webPages.follow(await seeWebPage(phone), placed);
    await see(phone, `Código: ${orderId}`);
  });

  test('a page that gives itself another address stays in sight', async () => {
    const phone = await openSignedIn(phones);
    await openLink(phone, '/payment_methods');
    const page = await seeWebPage(phone);
    await phone.pass(1000);
    phone.webPages.rename(page, `${knownStore}/account?card=1`);
    await phone.pass(31_000);
    assert.equal((await seeWebPage(phone)).tag, page.tag);
    assert.equal(find(phone, 'Volver a intentar'), undefined);
  });

  test('a page that one types on ends where the keyboard begins', async () => {
    const phone = await openCheckout();
    const endOfPage = async () => {
      const [, , , height, , top] = phone.boxOf(await seeWebPage(phone));
      return top + height;
    };
    const keyboard = await typeOnPage(phone);
    // An iPhone's page scrolls what one types in above it.
    assert.equal(await endOfPage(), system === 'ios' ? phone.model.screen.height : keyboard);
    await openLink(phone, `/chat_web_frame?chatUrl=${encodeURIComponent(`${knownStore}/chat`)}`);
    await typeOnPage(phone);
    assert.equal(await endOfPage(), keyboard);
  });

  test('the head of a sheet that one types in stays below the status bar', async () => {
    const phone = await openSignedIn(phones);
    await press(phone, /^Hablar con Nua/);
    await press(phone, /^Escribe/);
    await phone.pass(400);
    reach(phone, 'Cerrar');
  });

  test('what the assistant suggests is chosen while one types, and looked at without the keyboard', async () => {
    const phone = await openSignedIn(phones);
    await press(phone, /^Hablar con Nua/);
    await hear(phone, 'Busco un regalo');
    await fill(phone, /^Escribe/, 'Un regalo para mi esposo');
    await press(phone, /^Enviar/);
    await hear(phone, /^Más info/);
    await press(phone, '40');
    await eventually(phone, () => assert.ok(expect(phone, '40').props.accessibilityState?.checked));
    assert.ok(phone.keyboard.top < Infinity);
    await press(phone, /^Más info/);
    await see(phone, 'Volver al chat');
    await phone.pass(400);
    assert.equal(phone.keyboard.top, Infinity);
  });

  test('who has written a note about their order finds the way to pay again', async () => {
    const phone = await openSignedIn(phones);
    await press(phone, /^Agregar Arroz integral/);
    await openLink(phone, '/cart/customer');
    await press(phone, /^Observaciones/);
    await fill(phone, 'Observaciones del pedido', 'El timbre no suena');
    await phone.pass(400);
    // A drag closes the keyboard of an iPhone, which has no key for that here.
    phone.scroll(phone.shown.find(isScroll)!, 0, 0);
    await press(phone, 'Ir a pagar');
  });

  test('the button that saves the customer’s data lies above the keyboard', async () => {
    const phone = await openSignedIn(phones);
    await openLink(phone, '/my-account/customer');
    await fill(phone, 'Número de celular', '3001234567');
    await phone.pass(400);
    const [, , , height, , top] = phone.boxOf(await see(phone, 'Guardar cambios'));
    assert.ok(top + height <= phone.keyboard.top);
  });

  test('a button that has done its work is as it was before', async () => {
    await phones.control('POST', 'customers', customer);
    const phone = phones.open();
    await press(phone, 'Iniciar sesión');
    await fill(phone, 'Correo electrónico', customer.email);
    await fill(phone, 'Contraseña', 'No es esta 1');
    await press(phone, 'Entrar');
    await see(phone, /incorrect/);
    await fill(phone, 'Contraseña', customer.password);
    await press(phone, 'Entrar');
    await press(phone, 'Siguiente');
    await press(phone, 'Cerrar ventana');

    await press(phone, /^Agregar Arroz integral/);
    await press(phone, /^Carrito, 1/);
    for (let time = 1; time <= 2; time++) {
      await press(phone, 'Ir a pagar');
      await see(phone, /^¿Un último antojo/);
      await goBack(phone);
    }
  });

  test('a second tap chooses nothing in what the first one has opened', async () => {
    const [address] = customer.addresses;
    const addresses = [
      address,
      { ...address, addressName: 'Oficina', street: 'Carrera 7 # 32-16' },
    ];
    const phone = await openSignedIn(phones, { ...customer, addresses });
    await press(phone, /^Estás ubicado/);
    await press(phone, /^Oficina/);
    await press(phone, '¡Entendido!');
    await pressTwice(phone, /^Estás ubicado en: Carrera 7/);
    await see(phone, /^Dirección de entrega/);
    await goBack(phone);
    await see(phone, /^Estás ubicado en: Carrera 7/);

    await pressTwice(phone, /^Guardar Arroz integral/);
    await phone.pass(1000);
    await see(phone, 'Tus Listas');
    await goBack(phone);

    await press(phone, /^Vrumo/);
    await seeRoute(phone, 'vrumo');
    await press(phone, /^Carrito/);
    await pressTwice(phone, 'Volver');
    await phone.pass(2000);
    assert.ok(routesOf(phone).includes('vrumo'));
  });

  test('a second tap adds nothing that the first one has taken out of the cart', async () => {
    const phone = await openSignedIn(phones);
    await press(phone, /^Agregar Arroz integral/);
    await pressTwice(phone, /^Quitar una unidad de Arroz integral/);
    await phone.pass(1000);
    await see(phone, 'Carrito vacío');

    await press(phone, rice);
    await see(phone, 'Descripción');
    await press(phone, /^Agregar Arroz integral/);
    await press(phone, /^Quitar una unidad de Arroz integral/);
    await pressTwice(phone, /^Eliminar Arroz integral/);
    await phone.pass(1000);
    await see(phone, 'Carrito vacío');
  });

  test('a link leads out of the scanner in the search', async () => {
    const phone = phones.open();
    await openHome(phone);
    await press(phone, 'Encuentra todo lo que necesitas');
    await press(phone, 'Escanear un código de barras');
    await see(phone, /^Apunta la cámara/);
    await openLink(phone, '/product/tetera-esmaltada-2-litros-ollaria/p');
    await see(phone, 'Descripción');
    await goBack(phone);
    await see(phone, /^¿Quieres recomendaciones/);
  });

  test('a finger finds the field of the search anywhere in its bar', async () => {
    const phone = phones.open();
    await openHome(phone);
    await press(phone, 'Encuentra todo lo que necesitas');
    const field = await see(phone, 'Buscar productos');
    assert.ok(phone.boxOf(field)[3] >= 40);
  });

  test('a second tap leads no further than the first one, forth or back', async () => {
    const phone = await openSignedIn(phones);
    await openLink(phone, '/home/categories');
    await pressTwice(phone, 'Supermercado');
    await phone.pass(1000);
    await press(phone, 'Despensa');
    await see(phone, 'Todo lo que necesitas');
    await pressTwice(phone, 'Volver');
    await phone.pass(1000);
    await see(phone, 'Explora nuestra tienda');

    await openLink(phone, '/plp-search/?term=arroz');
    await press(phone, /^Agregar Arroz/);
    await press(phone, /^Arroz blanco/);
    await see(phone, 'Descripción');
    await pressTwice(phone, 'Volver');
    await phone.pass(1000);
    await see(phone, /^Mostrando/);
    await pressTwice(phone, /^Carrito, /);
    await phone.pass(1000);
    await press(phone, 'Vaciar carrito');
  });

  test('who changes stores for a product comes back to the home there, and to nothing behind it', async () => {
    const closed = await openSignedIn(phones);
    closed.close();
    for (const path of ['/home', '/plp-search/supermercado']) {
      const phone = phones.open(closed, path);
      if (path === '/home') await press(phone, /^Supermercado/);
      await press(phone, /^Entrega 15min/);
      await see(phone, 'Descripción');
      if (system === 'ios') {
        await assert.rejects(goBack(phone), /No swipe/);
        await press(phone, 'Volver');
      } else await goBack(phone);
      await see(phone, /^Todo lo que necesitas en/);
      assert.deepEqual(routesOf(phone), ['vrumo']);
      const stack = phone.shown.find(({ viewName }) => viewName === 'RNSScreenStack')!;
      assert.equal(pile(stack).length, 1);
      phone.close();
    }
  });

  test('a link into the express store asks what becomes of the cart', async () => {
    const phone = phones.open();
    await openHome(phone);
    await openLink(phone, '/geo/address');
    await enterAddress(phone);
    await see(phone, /^¿Quieres recomendaciones/);
    await press(phone, /^Cerrar/);
    await press(phone, rice);
    await press(phone, /^Agregar( Arroz integral.*)?$/);
    await see(phone, /^Carrito, 1/);
    await goBack(phone);
    await see(phone, /^¿Quieres recomendaciones/);
    await press(phone, /^Cerrar/);
    await press(phone, 'Encuentra todo lo que necesitas');
    await openLink(phone, '/vrumo');
    // An iPhone can't open the question while the search is open.
    if (system === 'ios') await press(phone, 'Volver');
    await press(phone, /^Ir a la tienda/);
    await seeRoute(phone, 'vrumo');
  });

  test('a press counts while the app turns a banner, and not when the finger scrolls', async () => {
    const phone = await openSignedIn(phones);
    const add = /^Agregar Arroz integral/;
    const button = await see(phone, add);
    const [, banners] = phone.shown.filter(isScroll);
    // Android's own code ends a press that turns into a scroll.
    for (const place of system === 'ios' ? [...outwards(button)].filter(isScroll) : []) {
      await press(phone, add, () => {
        const [x, y] = phone.scrolledBy.get(place.tag) ?? [0, 0];
        phone.scroll(place, x + 20, y + 20);
      });
    }
    await phone.pass(1000);
    assert.ok(!find(phone, /^Carrito, 1/), 'A finger that scrolled has pressed');

    // Whatever the screen's size, the banners needn't be in view for it.
    await press(phone, add, () => phone.scroll(banners!, phone.model.screen.width, 0, system));
    await see(phone, /^Carrito, 1/);
  });

  test('a customer comes back to a home with its products', async () => {
    const closed = await openSignedIn(phones);
    closed.close();

    const phone = phones.open(closed);
    if (system === 'ios') {
      // The home is drawn behind the splash, which stays long enough on an iPhone.
      await phone.pass(2400);
      assert.deepEqual(routesOf(phone), ['splash']);
      assert.ok(everyView(phone.roots).some((view) => says(view, rice)));
    }
    await see(phone, rice);
  });

  const code = 'Código de acceso';
  /** Has a code mailed, and closes the app. */
  async function askForCode(first: string): Promise<Phone> {
    const phone = phones.open();
    await see(phone, 'Registrarme');
    await openLink(phone, first);
    await fill(phone, 'Correo electrónico', customer.email);
    await press(phone, 'Enviar código');
    await see(phone, code);
    phone.close();
    return phone;
  }
  /** Opens the app where it was closed, and expects the welcome alone. */
  async function isWelcomed(closed: Phone) {
    const phone = phones.open(closed);
    await see(phone, 'Registrarme');
    await phone.pass(1000);
    assert.equal(find(phone, code), undefined);
    phone.close();
  }

  test('the phone closes the app while its owner reads the mail with their code', async () => {
    await phones.control('POST', 'customers', customer);
    for (const first of ['signin/vtex-auth/with-otp', 'signin/otp/auth-cero', 'signin/otp']) {
      const closed = await askForCode(`/auth/${first}`);
      const mails = await phones.control('GET', 'mails');
      const phone = phones.open(closed);
      await see(phone, code);
      await phone.pass(60_000);
      // No other one can be had without a signal, and this one holds on.
      await phones.control('POST', 'faults', { match: 'POST', kind: 'drop' });
      await press(phone, 'Reenviar código');
      await see(phone, /^(Ocurrió un error|Error en la solicitud)/);
      await phones.control('DELETE', 'faults');
      await fill(phone, code, mails.at(-1).code);
      await press(phone, 'Entrar');
      await press(phone, 'Siguiente');
      assert.deepEqual(await phones.control('GET', 'mails'), mails);
      phone.close();
    }

    const closed = await askForCode('/auth/recover/vtex-auth-password');
    const ways = [goBack, (phone: Phone) => openLink(phone, '/home').then(() => phone.pass(2000))];
    for (const leave of ways) {
      const left = phones.open(closed);
      await see(left, code);
      await leave(left);
      left.close();
      await isWelcomed(left);
    }
    // What the app was opened for goes first.
    for (const path of [
      '/product/tetera-esmaltada-2-litros-ollaria/p',
      '/?slug=tetera-esmaltada-2-litros-ollaria',
    ]) {
      const phone = phones.open(closed, path);
      await see(phone, /^Tetera/);
      await phone.pass(4000);
      assert.ok(find(phone, /^Tetera/));
      phone.close();
    }
  });

  test('a start leads to where a code is entered for ten minutes from the last mail', async () => {
    await phones.control('POST', 'customers', customer);
    const minute = 60_000;
    for (const first of ['signin/vtex-auth/with-otp', 'signin/otp']) {
      const phone = phones.open(await askForCode(`/auth/${first}`));
      await see(phone, code);
      await phone.pass(9 * minute);
      await press(phone, 'Reenviar código');
      await phone.pass(2 * minute);
      phone.close();
      const later = phones.open(phone);
      await see(later, code);
      await later.pass(9 * minute);
      later.close();
      await isWelcomed(later);
    }
  });

  test('a link into the express store starts the app there', async () => {
    const closed = await openSignedIn(phones);
    await press(closed, /^Agregar Arroz integral/);
    await see(closed, /^Carrito, 1/);
    closed.close();

    const phone = phones.open(closed, '/vrumo/plp-search/supermercado');
    await press(phone, 'Ir a la tienda Vrumo');
    await seeRoute(phone, 'plp-search-vrumo');
    await see(phone, /^Aceite de oliva/);
  });

  test('a page of the web store starts the app where it has the same, and else the browser', async () => {
    const phone = phones.open(undefined, `${knownStore}/tetera-esmaltada-2-litros-ollaria/p`);
    await see(phone, /^Tetera esmaltada/);
    const page = `${knownStore}/preguntas-frecuentes`;
    await openLink(phone, page);
    // Android gives the app only pages that it has itself, so it never has to open the browser.
    assert.equal(phone.notes.includes(`opened ${page}`), system === 'ios');
  });

  test('a link that has opened the app opens nothing when the phone has ended the app since', async () => {
    const closed = phones.open(undefined, '/product/tetera-esmaltada-2-litros-ollaria/p');
    await see(closed, /^Tetera/);
    closed.close();
    await isWelcomed(closed);
  });

  test('an app that is drawn anew while it runs opens a new link, and the old one no more', async () => {
    const phone = phones.open(undefined, '/info_legal');
    await see(phone, /legal/i);
    phone.drawAnew();
    await see(phone, 'Registrarme');
    // An iPhone tells of the new one before anything in the app listens.
    if (system === 'ios') return;
    phone.drawAnew();
    await openLink(phone, '/product/tetera-esmaltada-2-litros-ollaria/p');
    await see(phone, /^Tetera/);
  });

  test('a link that comes while the app starts opens as if it had started it', async () => {
    const product = '/product/tetera-esmaltada-2-litros-ollaria/p';
    // At first nothing in the app listens, and only Android keeps the link.
    for (const moment of system === 'android' ? [0, 10, 60] : [10, 60]) {
      const phone = phones.open();
      await phone.pass(moment);
      await openLink(phone, product);
      await see(phone, /^Tetera/);
      assert.deepEqual(routesOf(phone), ['product']);
      assert.equal(pile(phone.screens[0]!.parent!).length, 1);
      phone.close();
    }
  });

  test('a link opens its product once, whatever the app was opened for', async () => {
    const phone = phones.open(undefined, '/info_legal');
    await see(phone, /legal/i);
    await openLink(phone, '/?slug=tetera-esmaltada-2-litros-ollaria');
    await see(phone, /^Tetera/);
    await openLink(phone, '/home');
    await press(phone, /^Cerrar/);
    await openLink(phone, '/product/lavadora-semiautomatica-8-kg-hogarix/p?utm_source=correo');
    await see(phone, /^Lavadora/);
    await goBack(phone);
    await see(phone, /^¿Quieres recomendaciones/);
  });

  const visitors = {
    async 'a guest'(phone: Phone) {
      await openHome(phone);
      await openLink(phone, '/geo/address');
      await enterAddress(phone);
    },
    'a member': signIn,
  };
  for (const [visitor, enter] of Object.entries(visitors)) {
    test(`every link opens a screen with something on it for ${visitor}`, async () => {
      await phones.control('POST', 'customers', customer);
      const { routes } = await importContent('routes', phones.url());
      const phone = phones.open();
      await enter(phone);
      const failures: string[] = [];
      for (const { link, route } of linksOf(routes, enter === signIn)) {
        const before = phone.screens.at(-1);
        try {
          await openLink(phone, link);
          await eventually(phone, () => {
            const screen = phone.screens.at(-1);
            assert.ok(routesOf(phone).includes(route), `It opens ${routesOf(phone)}`);
            assert.notEqual(screen?.tag, before?.tag, 'The screen before is still there');
            assert.ok(hasContent(screen!), 'It is empty');
          });
          await phone.onLook(link);
        } catch (error) {
          failures.push(`${link}: ${(error as Error).message}`);
        }
      }
      assert.deepEqual(failures, []);
    });
  }
}
